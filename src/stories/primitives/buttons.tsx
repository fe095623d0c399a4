import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/design/Button';
import { ButtonSocial } from '@/design/ButtonSocial';
import { Text } from '@/design/Text';
import { CC, Scroll, storiesIn } from '../storyInfo';

/** The caption of a button: its JSX, such as `<Button buttonSize="Small" />`. */
function captionOf(tag: string, props: object) {
  const given = Object.entries(props)
    .filter(([name]) => name !== 'buttonText')
    .map(([name, value]) => (value === true ? name : `${name}="${value}"`));
  return `<${[tag, ...given].join(' ')} />`;
}

const captioned =
  <Props extends object>(tag: string, Component: ComponentType<Props>, rows: [heading: string, props: Props][]) =>
  () => (
    <Scroll>
      <CC>
        {rows.map(([heading, props], index) => [
          !!heading && (
            <Text key={heading} style={styles.heading}>
              {heading}
            </Text>
          ),
          <Text key={`caption ${index}`} bold style={styles.caption}>
            {captionOf(tag, props)}
          </Text>,
          <Component key={index} {...props} onPress={() => {}} />,
        ])}
      </CC>
    </Scroll>
  );

export const buttons = storiesIn('Primitives', {
  Button2DefaultAndSmall: {
    component: captioned('Button', Button, [
      ['Default button', { buttonText: 'I Agree' }],
      ['Default button with Icon', { buttonText: 'I Agree', iconName: 'edit' }],
      ['Shadow button', { buttonText: 'Post', buttonType: 'Shadow' }],
      [
        'Button Background using token',
        {
          buttonText: 'Join group',
          buttonType: 'Shadow',
          buttonBackgroundColor: 'componentCardWrapperBackgroundColorOchre',
        },
      ],
      [
        'Button Background using hex color',
        { buttonText: 'Join group', buttonSize: 'Small', buttonBackgroundHex: '#e2b577' },
      ],
      ['Small button', { buttonText: 'Join group', buttonSize: 'Small', iconName: 'edit', buttonType: 'Shadow' }],
    ]),
    predicates: ['Small button', 'testId:png-edit'],
  },
  Button2OutlineAndDisabled: {
    component: captioned('Button', Button, [
      ['Small Outline Default', { buttonText: 'Join group', buttonType: 'Outline', buttonSize: 'Small' }],
      ['Outline and Icon', { buttonText: 'Join group', buttonType: 'Outline', iconName: 'edit' }],
      ['Disabled Button (all the same)', { buttonText: 'Join group', buttonDisabled: true }],
      [
        '',
        {
          buttonText: 'Join group',
          buttonDisabled: true,
          buttonType: 'Outline',
          buttonSize: 'Small',
          iconName: 'edit',
        },
      ],
      ['', { buttonText: 'Join group', buttonDisabled: true, buttonType: 'Shadow' }],
    ]),
    predicates: ['Small Outline Default', 'testId:png-edit'],
  },
  ButtonSocial: {
    component: captioned('ButtonSocial', ButtonSocial, [
      ['Google Social Button', { buttonText: 'Sign in with Google', iconName: 'google' }],
      ['Facebook Social Button', { buttonText: 'Sign in with Facebook', iconName: 'facebook' }],
      ['Apple Social Button', { buttonText: 'Sign in with Apple', iconName: 'apple' }],
      ['Email Social Button', { buttonText: 'Sign in with Email', iconName: 'social_email' }],
    ]),
    predicates: [
      'Email Social Button',
      'testId:png-social_email',
      'testId:png-google',
      'testId:png-facebook',
      'testId:png-apple',
    ],
  },
});

const styles = StyleSheet.create({
  heading: { marginTop: 20 },
  caption: { marginBottom: 10, fontSize: 10 },
});
