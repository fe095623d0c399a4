import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Picture } from '@/platform/Picture';
import { OneOf } from '../Choices';
import { Step } from '../Step';
import { choices, useConnectedNotifications } from './ConnectedNotificationsHooks';

const offers = [
  { caption: 'New resources', picture: require('@assets/images/notifications_resources.png') },
  { caption: 'Replies to your posts', picture: require('@assets/images/notifications_replies.png') },
  { caption: 'Expert insights', picture: require('@assets/images/notifications_insights.png') },
  { caption: 'New features', picture: require('@assets/images/notifications_features.png') },
];

export function ConnectedNotificationsScreen() {
  const { selected, onItemPress, onContinue } = useConnectedNotifications();
  return (
    <Step
      title="Turn on notifications and be the first to see..."
      accessibilityHint="Onboarding step four of four"
      onNext={onContinue}
    >
      <View style={styles.offers}>
        {offers.map(({ caption, picture }) => (
          <View key={caption} style={styles.offer}>
            <Picture source={picture} aria-hidden />
            <Text size={2} bold alignment="center">
              {caption}
            </Text>
          </View>
        ))}
      </View>
      <OneOf options={choices} value={selected} onChange={onItemPress} />
    </Step>
  );
}

const styles = StyleSheet.create({
  offers: { flexDirection: 'row', flexWrap: 'wrap', rowGap: theme.sizeSpacer5, marginBottom: theme.sizeSpacer5 },
  offer: { width: '50%', alignItems: 'center', gap: theme.sizeSpacer2 },
});
