import { NO_CHOICE, writeChoice } from '../shared/choice';
import { makeLog, writeMoment } from '../shared/makeLog';

type Answers = {
  /** In ms, as `Date.now()` gives it. */
  selectedTime?: number;
  /** From 1 to 5. */
  beforeShiftIntensity?: number;
  afterShiftIntensity?: number;
  bodyReaction: typeof NO_CHOICE;
  mindReaction: typeof NO_CHOICE;
  calmingActivity: typeof NO_CHOICE;
};

export const ReactionLogContainer = makeLog<Answers>({
  surveyKey: 'CALM_DOWN',
  empty: { bodyReaction: NO_CHOICE, mindReaction: NO_CHOICE, calmingActivity: NO_CHOICE },
  write(answers, now) {
    const [date, time] = writeMoment(answers.selectedTime, now);
    return {
      CD_DATE_OF_REACTION: date,
      CD_TIME_OF_REACTION: time,
      CD_INTENSITY_BEFORE_SHIFT: String(answers.beforeShiftIntensity ?? ''),
      CD_GOING_ON_IN_BODY: writeChoice(answers.bodyReaction),
      CD_GOING_ON_IN_YOUR_HEAD: writeChoice(answers.mindReaction),
      CD_WHAT_CALMING_ACTIVITY: writeChoice(answers.calmingActivity),
      CD_INTENSITY_END_SHIFT: String(answers.afterShiftIntensity ?? ''),
    };
  },
});
