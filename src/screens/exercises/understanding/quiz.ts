import type { BHMulitpleChoiceAnswer, BHQuestionKey } from '@/base/enums';

type Option = { text: string; value: BHMulitpleChoiceAnswer };
type Page = { headerText: string; bodyText: string; answers: Option[] };

const delayed: Option = {
  text: 'got out of, or delayed, having to do something they didn’t want to do.',
  value: 'DELAYED',
};
const followedThrough: Option = {
  text: 'had to follow through with what they were asked to do.',
  value: 'FOLLOWED_THROUGH',
};
const gotIt: Option = { text: 'got what they wanted after initially being told no.', value: 'GOT_WHAT_THEY_WANTED' };
const didNotGetIt: Option = {
  text: 'didn’t get what they wanted, and I didn’t give in.',
  value: 'DID_NOT_GET_WHAT_THEY_WANTED',
};

const consequence = (...answers: Option[]): Page => ({
  headerText: 'What was the consequence?',
  bodyText: 'What happened right after your child started the challenging behavior?',
  answers: [...answers, { text: 'Something else happened after the behavior.', value: 'SOMETHING_ELSE' }],
});

/** The quiz's pages by question. Which question about the consequence is asked depends on the server. */
export const bhQuizQuestionMap: { [Key in BHQuestionKey]?: Page } = {
  WHAT_WAS_THE_ANTECEDENT: {
    headerText: 'What was the antecedent?',
    bodyText: 'What happened right before your child started the challenging behavior?',
    answers: [
      { text: 'was asked to do something.', value: 'ASKED_TO_DO' },
      { text: 'was told no or that they couldn’t have something they wanted.', value: 'TOLD_NO' },
      { text: 'was transitioning from one activity to another.', value: 'TRANSITIONING' },
      { text: 'had a biological need, like being tired or hungry.', value: 'BIO_NEED' },
      { text: 'had strong emotions or feelings.', value: 'EMOTIONS' },
      { text: 'Something else was happening before the behavior.', value: 'SOMETHING_ELSE' },
    ],
  },
  CONSEQUENCES_EMOTIONS: consequence(
    delayed,
    followedThrough,
    gotIt,
    didNotGetIt,
    { text: 'got more attention (positive or negative).', value: 'GOT_ATTENTION' },
    { text: 'did not get additional attention.', value: 'DID_NOT_GET_ATTENTION' },
  ),
  CONSEQUENCES_BIO_NEED: consequence(
    {
      text: 'was given a snack, drink, or rest and was able to do what was asked of them.',
      value: 'GIVEN_A_SNACK',
    },
    {
      text: 'did not accept a snack, drink, or rest and continued the challenging behavior.',
      value: 'REFUSED_SNACK',
    },
  ),
  CONSEQUENCES_TOLD_NO: consequence(gotIt, didNotGetIt),
  CONSEQUENCES_TRANSITIONING: consequence(delayed, followedThrough),
};
