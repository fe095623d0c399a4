import { NO_CHOICE, writeChoice } from '../shared/choice';
import { makeLog, writeMoment } from '../shared/makeLog';

type Answers = {
  /** In ms, as `Date.now()` gives it. */
  selectedTime?: number;
  /** From 1 to 5. */
  selectedIntensity?: number;
  selectedFeeling?: number;
  selectedSteps: typeof NO_CHOICE;
  inputText: string;
};

export const OutburstLogContainer = makeLog<Answers>({
  surveyKey: 'MANAGING_OUTBURSTS',
  empty: { selectedSteps: NO_CHOICE, inputText: '' },
  write(answers, now) {
    const [date, time] = writeMoment(answers.selectedTime, now);
    return {
      MO_DATE_OF_OUTBURST: date,
      MO_TIME_OF_OUTBURST: time,
      MO_INTENSITY_OF_OUTBURST: String(answers.selectedIntensity ?? ''),
      MO_WHICH_STEPS_WORKED_WELL: writeChoice(answers.selectedSteps),
      MO_HOW_DID_YOU_FEEL: String(answers.selectedFeeling ?? ''),
      MO_YOUR_NOTES: answers.inputText,
    };
  },
});
