import { StyleSheet, View } from 'react-native';
import { AssetPNG, Icon } from '@/design/Icon';
import { BodyF4, HeaderF8 } from '@/design/textStyles';
import { theme, type ColorToken } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import type { StackScreens } from '@/navigation/makeStack';
import { useMergeNavigation } from '@/navigation/hooks';
import { BHWavyNavigator } from '../parts/BHWavyNavigator';
import { ExercisePage } from './ExercisePage';
import type { Method } from './method';
import { MethodText } from './MethodText';
import { useStartLog } from './stack';
import { useBHImpression } from './useExercisePage';

type StepProps = { text: string; initial: string; stepBackgroundColor: ColorToken; onPress: () => void };

/** A step of a method, with its letter in the method's name. */
export const BHInterventionStep = ({ text, initial, stepBackgroundColor, onPress }: StepProps) => (
  <Touchable role="button" onPress={onPress} style={[styles.row, { backgroundColor: theme[stepBackgroundColor] }]}>
    <HeaderF8 aria-hidden role="none" style={styles.initial}>
      {initial}
    </HeaderF8>
    <BodyF4 bold style={styles.text}>
      {text}
    </BodyF4>
    <Icon icon_style="arrow_right" width={20} height={16} tint={theme.colorStaticDarkblue} />
  </Touchable>
);

const rowColors: ColorToken[] = [
  'colorStaticScarletTint',
  'colorStaticScarletLite',
  'colorStaticPeach',
  'colorStaticOchre',
  'colorStaticOchreTint',
];

function MethodLanding({ surveyKey, title, introduction, steps, pages }: Method) {
  const { navigate } = useMergeNavigation();
  useBHImpression(surveyKey, pages.landing);
  return (
    <ExercisePage surveyKey={surveyKey}>
      <View style={styles.intro}>
        <HeaderF8 role="heading">{title}</HeaderF8>
        <BodyF4>{introduction}</BodyF4>
      </View>
      {steps.map(({ name, initial, route }, index) => (
        <BHInterventionStep
          key={route}
          text={name}
          initial={initial}
          stepBackgroundColor={rowColors[index]!}
          onPress={() => navigate(route)}
        />
      ))}
    </ExercisePage>
  );
}

function MethodStepScreen({ method, index }: { method: Method; index: number }) {
  const { surveyKey, steps, pages, log } = method;
  const step = steps[index]!;
  const next = steps[index + 1];
  const { navigate } = useMergeNavigation();
  const { startLog, loading } = useStartLog(surveyKey, log.intro);
  useBHImpression(surveyKey, `${pages.step}_${index + 1}`);
  const footer = (
    <BHWavyNavigator subHeader="Next step:" loading={loading} onPress={next ? () => navigate(next.route) : startLog}>
      {next?.name ?? log.label}
    </BHWavyNavigator>
  );
  return (
    <ExercisePage surveyKey={surveyKey} footer={footer}>
      <View style={styles.picture}>
        <AssetPNG name={step.picture} width="100%" height="100%" />
      </View>
      <MethodText {...step} />
    </ExercisePage>
  );
}

/** The screens of a method: the list of its steps, then one for each step. The last one leads to the log. */
export function methodScreens(landing: keyof StackScreens, method: Method, options: object): StackScreens {
  const Landing = () => <MethodLanding {...method} />;
  const steps = method.steps.map(({ route }, index) => {
    const Step = () => <MethodStepScreen method={method} index={index} />;
    return [route, { getComponent: () => Step, options }];
  });
  return { [landing]: { getComponent: () => Landing, options }, ...Object.fromEntries(steps) };
}

const styles = StyleSheet.create({
  intro: { gap: theme.sizeSpacer4, padding: 32 },
  row: {
    minHeight: 84,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: theme.sizeSpacer3,
    paddingHorizontal: 32,
  },
  initial: { width: 52 },
  text: { flex: 1, marginRight: theme.sizeSpacer3 },
  picture: { height: 258 },
});
