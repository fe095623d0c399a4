/*
 * Lays out the page section that follows a log: a heading, up to two tip cards with their reasons,
 * and a card for another exercise. `useTipsForNextTime` supplies all the data and the press
 * handler, so the components here hold no state. Each part is drawn once its data exists, and the
 * heading and intro stand without it. Spacing between the tips depends on what the second one
 * shows above its card.
 */
import { StyleSheet, View } from 'react-native';
import type { BHSurveyKey } from '@/base/enums';
import { EmojiDrawing } from '@/design/EmojiArt';
import { BodyF3, HeaderF5, HeaderF7 } from '@/design/textStyles';
import { BHModuleCard } from './BHModuleCard';
import { BHTipCard } from './BHTipCard';
import type { TBHTipCard, TBHTipWhy, TipWhyMapper } from './tipCardMapper';
import { useTipsForNextTime } from './useTipsForNextTime';

type Props = {
  /** The log that the tips are for; by default the latest. */
  responseId?: number;
  /**
   * Selects the survey whose tips are shown; handed on to the hook together with `responseId`.
   */
  surveyKey: BHSurveyKey;
  /** Words the answer that a tip refers to. Pass the same function at each render. */
  tipWhyMapper: TipWhyMapper;
  /** The page's name in analytics. */
  screenName: string;
};

/** Up to two tips after a log, and the next exercise. */
export function TipsForNextTimeComponent({ responseId, surveyKey, tipWhyMapper, screenName }: Props) {
  // `tipOne`, `tipTwo` and `data` can each be undefined, and the markup below checks them one by
  // one.
  const { tipOne, tipTwo, data, onPressModule } = useTipsForNextTime(surveyKey, screenName, responseId, tipWhyMapper);
  return (
    <View style={TipsForNextTimeStyles.container}>
      <HeaderF7 style={TipsForNextTimeStyles.headerf7}>Tips for next time</HeaderF7>
      <BodyF3 style={TipsForNextTimeStyles.bodyf3}>
        Get personalized tips to help make the next time go more smoothly.
      </BodyF3>
      {tipOne && <Tip tip={tipOne} />}
      <View style={{ height: gapBefore(tipTwo) }} />
      {tipTwo && <Tip tip={tipTwo} />}
      {data && (
        <>
          <HeaderF5 style={TipsForNextTimeStyles.tagLine}>{data.tagLine}</HeaderF5>
          <BHModuleCard tagText={data.tagText} title={data.title} image={data.image} onPress={onPressModule} />
        </>
      )}
    </View>
  );
}

/**
 * Space above the second tip, by what comes first in it: 52 before a headline, 28 before a reason
 * without one, 20 before a bare card. Without a second tip the 20 remains below the first.
 */
function gapBefore(tip: TBHTipCard | undefined) {
  if (!tip?.why) return 20;
  return tip.why.response ? 52 : 28;
}

/**
 * The reason stands outside the card, above it. Keying the card by tip id remounts it when another
 * tip takes the slot, so no state of the former tip carries over.
 */
const Tip = ({ tip }: { tip: TBHTipCard }) => (
  <>
    {tip.why && <Why {...tip.why} />}
    <BHTipCard key={tip.id} tip={tip} />
  </>
);

/**
 * An empty `response` drops the headline but keeps the line with the emoji and `step_text`. The
 * ternary yields null, as a bare empty string must not end up directly in a native view.
 */
const Why = ({ response, emoji, step_text }: TBHTipWhy) => (
  <>
    {response ? <HeaderF5 style={TipsForNextTimeStyles.headerf5}>{response}</HeaderF5> : null}
    <View style={TipsForNextTimeStyles.emojiTextBox}>
      {emoji && <EmojiDrawing name={emoji} size={20} style={TipsForNextTimeStyles.emoji} />}
      <BodyF3 style={TipsForNextTimeStyles.stepText}>{step_text}</BodyF3>
    </View>
  </>
);

const TipsForNextTimeStyles = StyleSheet.create({
  container: { marginHorizontal: 20, marginBottom: 52 },
  headerf7: { marginTop: 32, marginBottom: 8, marginHorizontal: 12 },
  bodyf3: { marginBottom: 52, marginHorizontal: 12, textAlign: 'center' },
  headerf5: { marginBottom: 8, marginHorizontal: 12, textAlign: 'left' },
  emojiTextBox: { flexDirection: 'row', alignItems: 'center', marginBottom: 20, marginHorizontal: 12 },
  emoji: { marginRight: 12 },
  stepText: { flexShrink: 1 },
  tagLine: { marginTop: 52, marginBottom: 20, marginHorizontal: 12, textAlign: 'left' },
});
