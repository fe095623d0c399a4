import type { BHMultiSelectAnswer } from '@/base/enums';
import type { EmojiArt } from '@/design/EmojiArt';

type Look = [emoji: keyof typeof EmojiArt, text: string, cardText?: string];

/** A space after "-" or "/" allows a line break there on narrow cards. */
const looks: { [Answer in BHMultiSelectAnswer]?: Look } = {
  DID_NOT_LISTEN: ['emoji1f442', 'Didn’t listen to directions'],
  FELT_OVERLOADED: ['emoji1f62c', 'Felt overloaded'],
  HAD_MELTDOWN: ['emoji1f62d', 'Had a meltdown'],
  WAS_HARD_ON_SELF: ['emoji1f613', 'Was hard on self'],
  ANGRY_OUTBURST: ['emoji1f92c', 'Had an angry outburst'],
  PUT_THINGS_OFF: ['emoji23f0', 'Put things off'],
  TOO_MUCH_ENERGY: ['emoji1f92a', 'Had too much energy'],
  MISPLACED: ['emoji1f526', 'Misplaced something'],
  REFUSED_TO_DO: ['emoji1f645', 'Refused to do something'],
  HOME: ['emoji1f3e1', 'Home'],
  SCHOOL: ['emoji1f3eb', 'School'],
  PLAYGROUND: ['emoji1f6dd', 'Playground'],
  EXTRACURRICULAR: ['emoji26bd', 'Extracurricular activity', 'Extra- curricular activity'],
  PLAYDATE_PARTY: ['emoji1f388', 'Playdate/ party'],
  RESTAURANT: ['emoji1f37d', 'Restaurant'],
  STORE: ['emoji1f3f7', 'Store'],
  TRAVELING: ['emoji1f690', 'Traveling'],
  NEW_LOCATION: ['emoji2753', 'New/ unfamiliar location'],
  MORNING: ['emoji1f307', 'Morning'],
  AFTERNOON: ['emoji1f3d9', 'Afternoon'],
  EVENING: ['emoji1f303', 'Night'],
  YOU: ['emoji1f493', 'You'],
  OTHER_CAREGIVER: ['emoji1f49e', 'Co-parent or caregiver'],
  BABYSITTER: ['emoji1f932', 'Babysitter/ childcare provider'],
  TEACHER: ['emoji1f9d1200d1f3eb', 'Teacher'],
  SIBLING: ['emoji1f9d1200d1f9b1', 'Sibling'],
  FRIEND: ['emoji1f46f', 'Friend'],
  PET: ['emoji1f436', 'Pet'],
  OTHER_PERSON: ['emoji1f64b', 'Someone else'],
  NO_ONE: ['emoji1fae5', 'No one'],
  HOMEWORK: ['emoji1f4d2', 'Homework'],
  ACADEMICS: ['emoji270f', 'Test/ academics'],
  SCREEN_TIME: ['emoji1f4fa', 'Screen time'],
  TRANSITIONS: ['emoji2194', 'Transition between activities'],
  LOUD_NOISES: ['emoji1f4e2', 'Loud noises/ activity'],
  CROWDS: ['emoji1f39f', 'Crowds'],
  SOCIAL_SITUATION: ['emoji1f5e8', 'Social situation'],
  BULLYING: ['emoji1f4a5', 'Teasing/ bullying'],
  TOLD_NO: ['emoji1f6d1', 'Being told "no"'],
};
const lookOf = (answer: string) => (Object.hasOwn(looks, answer) ? looks[answer as BHMultiSelectAnswer] : undefined);

/** The drawing of an answer; undefined if the answer is unknown. */
export const enumToSvg = (answer: string) => lookOf(answer)?.[0];
/** The text of an answer, and a second one if its card has another text. */
export const enumToText = (answer: string) => lookOf(answer)?.slice(1) ?? [];

/** An answer in a summary. `count`: the number of logs with it. */
export type TBHEmojiChoice = { emoji: string; value: string; count?: number };

export const toChoice = (answer: string): TBHEmojiChoice => ({
  emoji: enumToSvg(answer) ?? '',
  value: enumToText(answer)[0] ?? '',
});
/** The answers to one question, as the server sends them in a summary. */
export const summaryToEmojiText = (response: string | readonly string[] | undefined) =>
  [response ?? []].flat().map(toChoice);
/** Reads answers joined by "|". */
export const enumToObject = (response: string) => response.split('|').map(toChoice);
