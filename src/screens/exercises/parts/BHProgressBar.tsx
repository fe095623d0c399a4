import { StyleSheet, View } from 'react-native';
import { BodyF2, HeaderF7 } from '@/design/textStyles';
import { theme } from '@/design/theme';

type Props = {
  numSteps?: number;
  /** Counts from 1. */
  currentStep?: number;
  headerText?: string;
  /** Shown instead of the steps. */
  percentage?: number;
};

/** The progress of a log. */
export function BHProgressBar({ numSteps, currentStep, headerText, percentage }: Props) {
  const filled = percentage || (numSteps ? ((currentStep ?? 0) / numSteps) * 100 : 0);
  return (
    <View style={styles.centred}>
      {headerText ? <HeaderF7 isShared>{headerText}</HeaderF7> : null}
      {percentage ? null : (
        <BodyF2 style={styles.step}>
          {currentStep} of {numSteps}
        </BodyF2>
      )}
      <View
        accessible
        role="progressbar"
        aria-label={headerText ?? 'Progress'}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.min(Math.round(filled), 100)}
        style={[styles.track, !!percentage && styles.tinted]}
      >
        <View style={[styles.fill, { width: `${filled}%` }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  step: { marginVertical: 8 },
  track: {
    width: 255,
    height: 8,
    overflow: 'hidden',
    borderRadius: theme.borderRadiusCircle,
    backgroundColor: theme.colorBackgroundLowGrey3,
  },
  tinted: { backgroundColor: theme.colorBackgroundLowOchreTint },
  fill: { height: 8, borderRadius: theme.borderRadiusCircle, backgroundColor: theme.colorForegroundOchre },
});
