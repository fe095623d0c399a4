import { BHResultKey } from '@/base/enums';
import { surveyOf } from '../../../server/exercises/surveys';
import { enumToSvg, enumToText } from './tracker/answers';
import { bhOutcomeTextMap } from './understanding/outcomes';
import practice from './understanding/practice.json';
import { bhQuizQuestionMap } from './understanding/quiz';

const questionsOf = (survey: string) => surveyOf(survey).pages.flatMap(({ questions }) => questions);
const choicesOf = (survey: string) => questionsOf(survey).filter(({ options }) => options);

test('the app has words for every answer that the server offers', () => {
  for (const answer of choicesOf('BEHAVIOR_TRACKER').flatMap(({ options }) => options!))
    expect([answer, !!enumToSvg(answer), !!enumToText(answer)[0]]).toEqual([answer, true, true]);

  for (const { key, options } of choicesOf('DECODING_BEHAVIOR'))
    expect(bhQuizQuestionMap[key]!.answers.map(({ value }) => value).toSorted()).toEqual(options!.toSorted());

  const pages = questionsOf('DECODING_BEHAVIOR_PRACTICE').map(({ key }) => key);
  expect(pages.toSorted()).toEqual(
    [...Object.keys(practice.bhPracticeContentMap), 'ABCS', 'PRACTICE_SCENARIO'].toSorted(),
  );
});

test('every way through the quiz ends in a result of its own, and every result has its texts', () => {
  const { pages, result } = surveyOf('DECODING_BEHAVIOR');
  const [first, ...others] = choicesOf('DECODING_BEHAVIOR');
  const results = first!.options!.flatMap((antecedent) => {
    const before = { [first!.key]: antecedent };
    const [page] = pages.filter(({ when }) => when?.(before));
    const next = others.find(({ key }) => key === page!.questions[0]!.key)!;
    return next.options!.map((consequence) => result!({ ...before, [next.key]: consequence }));
  });
  expect(results.toSorted()).toEqual(Object.keys(BHResultKey).toSorted());
  expect(Object.keys(bhOutcomeTextMap).toSorted()).toEqual(results.toSorted());
});
