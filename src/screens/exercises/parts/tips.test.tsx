/*
 * Covers the tips from their texts to the finished section. The first two tests call the mappers
 * directly; the others render `TipsForNextTimeComponent` for a member whose logs are set up
 * through `control`. `control` changes state outside the component, so it is awaited before each
 * render.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { BHTipKey } from '@/base/enums';
import { control, renderAs } from '@test/app';
import { splitTextLink, tipMapper, type TipWhyMapper } from './tipCardMapper';
import { TipsForNextTimeComponent } from './TipsForNextTime';
import { bhTipTextMap } from './tipTexts';

// Logs, rules and bookmarks set by one test must not reach the next.
beforeEach(() => control('reset', {}));

// Both sides are sorted because the order of keys does not matter, just that no tip lacks a text
// and no text lacks a tip.
test('every tip has its words, and a place for its link', () => {
  expect(Object.keys(bhTipTextMap).toSorted()).toEqual(Object.keys(BHTipKey).toSorted());
  for (const { header, body, link } of Object.values(bhTipTextMap)) {
    const { linkText, body2 } = splitTextLink(body);
    // A body without link tags splits into one piece, leaving `linkText` and `body2` undefined; so
    // tags without a `link`, or a `link` without tags, fail here.
    expect([!!header, !!linkText, body2 !== undefined]).toEqual([true, !!link, !!link]);
  }
});

test('only a tip’s first reason counts', () => {
  const whyMapper: TipWhyMapper = (question_key, response) => ({ question_key, response });
  // The first reason lacks a response. The mapper must not skip to the complete second one.
  const why = [{ question_key: 'REVIEW_OF' as const }, { question_key: 'REVIEW_OF' as const, response: 'A' }];
  const tip = { id: 4, tip_key: BHTipKey.LEAVE_EARLY };
  expect(tipMapper({ ...tip, why }, whyMapper).why).toBeUndefined();
  // `slice(1)` moves the complete reason to the front, and now it is used.
  expect(tipMapper({ ...tip, why: why.slice(1) }, whyMapper).why).toMatchObject({ response: 'A' });
});

/**
 * Puts the raw response into `step_text`, so a test can find the reason on the page by its answer
 * key.
 */
const whyMapper: TipWhyMapper = (question_key, response) => ({
  question_key,
  response: 'Because you may have been unsure about:',
  step_text: response,
});
const Tips = () => (
  <TipsForNextTimeComponent surveyKey="CALM_DOWN" tipWhyMapper={whyMapper} screenName="stay_calm_tips" />
);

test('the tips of the latest log, one with its reason, and the exercise to do next', async () => {
  await control('logs/maya', { CALM_DOWN: 3 });
  const app = await renderAs('maya', <Tips />);
  await screen.findByText('CD_SKIPPED');
  const bookmarks = screen.getAllByRole('button', { name: 'Save this tip' });
  expect(bookmarks).toHaveLength(2);
  screen.getByText('Behavior tracker');
  const impressions = () => app.recorded.filter((event: any) => event.event_type === 'bh_impression');
  // `toMatchObject` also compares the length of an array, so this proves a single impression that
  // names both tips.
  expect(impressions()).toMatchObject([{ survey_id: 'CALM_DOWN', impression_object: { tip_ids: [31, 7] } }]);
});

test('a refused bookmark goes back, and says so; a saved one stays', async () => {
  await control('logs/maya', { CALM_DOWN: 1 });
  // Refuses one request, after a short delay that leaves time to see the bookmark set before it
  // goes back.
  await control('rules', { path: '/behavioral-health/v1/tips/', times: 1, status: 503, delay: 20 });
  const app = await renderAs('maya', <Tips />);
  const saved = () => screen.queryAllByRole('button', { name: 'Remove from saved tips' }).length;
  const press = async () => {
    const [first] = await screen.findAllByRole('button', { name: 'Save this tip' });
    fireEvent.press(first!);
  };
  await press();
  // Checked without waiting: the bookmark changes before the answer arrives.
  expect(saved()).toBe(1);
  await screen.findByText('Something went wrong. Please try again.');
  expect(saved()).toBe(0);

  // The rule was good for one request, so this second press gets through, and the bookmark must
  // still be set after settling.
  await press();
  await app.settle(100);
  expect(saved()).toBe(1);
  expect(app.recorded).toContainEqual(expect.objectContaining({ event_type: 'bookmark', category: 'save_tips' }));
});
