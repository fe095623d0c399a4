import { SOMETHING_ELSE } from '../shared/choice';

const SOMETHING = { value: SOMETHING_ELSE, text: 'Something else' };
const NOT_SURE = { value: 'CD_NOT_SURE', text: 'I’m not sure' };

/** The answers to choose from in a reaction log. */
export const options = {
  body: [
    { value: 'CD_TENSE', text: 'Tense shoulders or neck' },
    { value: 'CD_HEART_RACING', text: 'Racing heart' },
    { value: 'CD_BLOOD_PRESSURE', text: 'Rising blood pressure' },
    { value: 'CD_HEAD_STOMACH_HURT', text: 'Upset stomach or headache' },
    { value: 'CD_BREATHING', text: 'Shallow or fast breathing' },
    SOMETHING,
    NOT_SURE,
  ],
  mind: [
    { value: 'CD_TIRED_OF_THIS', text: 'I’m so tired of this' },
    { value: 'CD_TERRIBLE_PARENT', text: 'I’m a terrible parent' },
    { value: 'CD_CHILD_AWFUL', text: 'My child is awful' },
    { value: 'CD_UNFAIR', text: 'Things are so unfair' },
    { value: 'CD_NEVER_BETTER', text: 'This will never get better' },
    SOMETHING,
    NOT_SURE,
  ],
  activity: [
    { value: 'CD_DEEP_BREATHING', text: 'Deep breathing' },
    { value: 'CD_COUNTING_BACKWARDS', text: 'Counting backward' },
    { value: 'CD_ISOMETRIC_EXERCISE', text: 'Isometric exercises' },
    { value: 'CD_MEDITATION', text: 'Meditation' },
    SOMETHING,
    { value: 'CD_SKIPPED', text: 'I didn’t do this step' },
  ],
};

const texts = new Map(
  Object.values(options)
    .flat()
    .map(({ value, text }) => [value, text]),
);

/** The texts of a logged answer. Members' own words are stored as they are. */
export const readAnswer = (answer = '') =>
  answer
    .split('|')
    .filter(Boolean)
    .map((part) => texts.get(part) ?? part);
