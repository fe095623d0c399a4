import { StyleSheet, View } from 'react-native';
import { ArrowLink } from '@/design/ArrowLink';
import { HPill } from '@/design/HPill';
import { AssetPNG } from '@/design/Icon';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';

/** Leads to the resources. */
export const ResourceCenterModule = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.module}>
    <HPill
      backgroundPattern="waves"
      patternColor="colorStaticMidblue"
      pillBackgroundColor="noContentHalfBottomColor"
      halfBackgroundColor="noContentHalfTopColor"
    >
      <AssetPNG name="error_woman" width={258} height={200} style={styles.picture} />
    </HPill>
    <Text role="heading" size={6} bold>
      Visit our Resource Center
    </Text>
    <Text size={2}>
      Need advice? We’re here for you. Explore our collection of expert tips, printable resources, and personal stories.
    </Text>
    <ArrowLink title="Check it out" onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  module: { gap: theme.sizeSpacer4, paddingTop: theme.sizeSpacer5, paddingHorizontal: theme.sizeSpacer5 },
  picture: { alignSelf: 'flex-end', marginRight: '10%' },
});
