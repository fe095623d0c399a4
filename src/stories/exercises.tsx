import { StyleSheet, View } from 'react-native';
import { BHLandingCard } from '@/screens/exercises/parts/BHLandingCard';
import { BHResourceCard } from '@/screens/exercises/parts/BHResourceCard';
import { theme } from '@/design/theme';
import { BHReminderModal } from '@/screens/exercises/reminder/ReminderModal';
import { storiesOf } from './registry';

storiesOf('BehavioralHealth')
  .add('BHLandingCard', () => (
    <View style={styles.cards}>
      <BHLandingCard
        cardBackgroundColor="colorBackgroundHighOchre"
        borderColor="colorForegroundOchreShade"
        title="The P.A.U.S.E. method"
        body="Learn the 5 steps for managing your child’s outbursts."
        duration="10 min"
      />
      <BHLandingCard
        cardBackgroundColor="colorBackgroundHighScarletLite"
        borderColor="colorForegroundScarletTint"
        title="Outburst log"
        body="Capture key details with a few clicks."
        duration="3 min"
      />
    </View>
  ))
  .add('BHResourceCard', () => (
    <View style={styles.cards}>
      <BHResourceCard
        borderColor="colorBackgroundHighScarletLite"
        title="How to manage outbursts"
        tag="Build Skills"
        tile_img={{ svg: 'behavior_tracker_logo', width: 134, height: 182 }}
      />
    </View>
  ))
  .add('BHReminderModalNew', () => <BHReminderModal surveyKey="CALM_DOWN" />);

const styles = StyleSheet.create({
  cards: { flex: 1, justifyContent: 'space-evenly', paddingHorizontal: theme.sizeSpacer4 },
});
