/*
 * Shows the home feed's journey in a card that opens a sheet of journeys when pressed. The choice
 * is persisted as an override, but the journey on display still comes in as a prop. Comparing the
 * two on each render tells the tester whether the override has taken effect.
 */
import { StyleSheet } from 'react-native';
import { NewHomeFeedJourneyEnum } from '@/base/enums';
import { Icon } from '@/design/Icon';
import { Row } from '@/design/layout';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { makeMenuAction, useSimpleActionSheet } from '@/design/useSimpleActionSheet';
import { usePersistedAction } from '@/store/persisted/persisted';
import { useASelector } from '@/store/useASelector';

const { CRITICAL_EARLY, CRITICAL_LATE, CRYSTAL_BALL_EARLY, CRYSTAL_BALL_LATE, DEFAULT } = NewHomeFeedJourneyEnum;

/**
 * 'CLEAR' is kept as a literal type, so that the choice's type is exactly the journeys plus this
 * one word.
 */
const actions = [
  makeMenuAction('Clear Override', 'CLEAR' as const),
  makeMenuAction('Critical Early', CRITICAL_EARLY),
  makeMenuAction('Critical Late', CRITICAL_LATE),
  makeMenuAction('Crystal Ball Early', CRYSTAL_BALL_EARLY),
  makeMenuAction('Crystal Ball Late', CRYSTAL_BALL_LATE),
  makeMenuAction('Default', DEFAULT),
];

/** Tells developers which journey the server has chosen for the home feed, and lets them choose another. */
export function NewHomeDebugComponent({ journey }: { journey: string }) {
  const override = useASelector(({ persisted }) => persisted.overrideNewHomeFeedJourney);
  const setOverride = usePersistedAction('setNewHomeFeedJourneyOverride');
  const setIsShown = usePersistedAction('setShowNewHomeFeedJourney');
  const { showSimpleActionSheet } = useSimpleActionSheet();
  const choose = async () => {
    const choice = await showSimpleActionSheet<(typeof actions)[number]['result']>({
      title: 'New Home Feed Override',
      actions,
    });
    // Clearing needs a value of its own, because undefined already means that nothing was chosen.
    // 'CLEAR' stores undefined and so removes the override; a dismissed sheet leaves it as it was.
    if (choice) setOverride(choice === 'CLEAR' ? undefined : choice);
  };
  // With an override set, the journey is drawn in the error colour even when both agree. The error
  // line needs a mismatch too: an override of CRITICAL_LATE with a journey of DEFAULT shows it,
  // and no override never does.
  return (
    <Row style={styles.card}>
      <Touchable role="button" onPress={choose} style={styles.block}>
        <Text size={5} bold>
          DEBUG: New Home Feed Journey
        </Text>
        <Text size={3} style={override ? styles.overridden : styles.journey}>
          {journey}
        </Text>
        <Text size={2} bold>
          (Tap to apply or clear override.)
        </Text>
        {!!override && journey !== override && (
          <Text size={2} bold>
            ERROR: Override was not applied
          </Text>
        )}
      </Touchable>
      <Touchable role="button" aria-label="Close" onPress={() => setIsShown(false)} style={styles.close}>
        <Icon icon_style="close" width={16} height={16} tint={theme.colorForegroundDarkblue} />
      </Touchable>
    </Row>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center' },
  block: { flex: 1 },
  journey: { color: theme.colorForegroundSlate },
  overridden: { color: theme.colorAlertsError },
  close: {
    width: theme.utilTarget,
    height: theme.utilTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
