import type { ComponentProps } from 'react';
import { ArrowBlockLink } from '@/design/ArrowBlockLink';
import { ArrowLink } from '@/design/ArrowLink';
import { showAlert } from '@/platform/alert';
import { storiesIn, variants } from '../storyInfo';

export const pressed = (message: string) => () => showAlert('Pressed', message);

const notifications: ComponentProps<typeof ArrowBlockLink> = {
  text: 'Notifications',
  icon: 'union',
  width: 20,
  height: 20,
};

export const links = storiesIn('Primitives', {
  ArrowBlockLink: {
    component: variants(ArrowBlockLink, {
      plain: { ...notifications, description: 'hello 1', onPress: pressed('Press Notifications.') },
      counted: {
        ...notifications,
        notificationNumber: 1,
        description: '1 notif',
        onPress: pressed('Press Parambulations.'),
      },
      countedWithoutIcon: {
        text: 'Notifications',
        notificationNumber: 1,
        description: 'hello 2',
        onPress: pressed('Press Consternations.'),
      },
      textOnly: { text: 'Nothing', onPress: pressed('Press detected.') },
    }),
    predicates: ['testId:png-caret_right', 'testId:png-union'],
  },
  ArrowLink: {
    component: variants(ArrowLink, { plain: { title: 'Check it out', onPress: pressed('you pressed') } }),
    predicates: ['Check it out', 'testId:png-arrow_right'],
  },
});
