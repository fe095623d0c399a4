import { Image, StyleSheet, View } from 'react-native';
import { ArrowLink } from '@/design/ArrowLink';
import { HPill } from '@/design/HPill';
import { SectionHeading } from '@/design/SectionHeading';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';

export const ResourceCenterModule = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.module}>
    <HPill
      backgroundPattern="waves"
      patternColor="colorStaticMidblue"
      pillBackgroundColor="noContentHalfBottomColor"
      halfBackgroundColor="noContentHalfTopColor"
    >
      <Image source={require('@assets/images/error_woman.png')} alt="" style={styles.picture} />
    </HPill>
    <View style={styles.words}>
      <SectionHeading>Visit our Resource Center</SectionHeading>
      <Text size={2}>
        Need advice? We’re here for you. Explore our collection of expert tips, printable resources, and personal
        stories.
      </Text>
      <ArrowLink title="Check it out" onPress={onPress} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  module: { gap: theme.sizeSpacer4, paddingTop: theme.sizeSpacer5 },
  picture: { width: 258, height: 200, alignSelf: 'flex-end', marginRight: '10%' },
  words: { gap: theme.sizeSpacer4, paddingHorizontal: theme.sizeSpacer4 },
});
