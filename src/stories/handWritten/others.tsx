/*
 * Registers stories for the rating and feedback modals, the tagging suggestions and the whole
 * resources tab. The modals and lists get fixed data and an empty press handler, while the tab is
 * a real navigation stack that runs inside its story.
 */
import { AutocompleteList } from '@/cards/write/AutocompleteList';
import type { TagSuggestion } from '@/data/group/tagSearchMapper';
import { TEST_MINIMAL_GROUP } from '@/devtools/records/groups';
import { TEST_USER } from '@/devtools/records/people';
import { Feedback } from '@/screens/app/feedback/FeedbackModal';
import { Rating } from '@/screens/app/rating/RatingModal';
import { tabs } from '@/shell/tabs/tabStacks';
import { makeTabStack } from '@/shell/tabs/tabStack';
import { storiesOf } from '../registry';

const press = () => {};

storiesOf('Rating')
  .add('RatingModal', () => <Rating onAgree={press} onDisagree={press} />)
  .add('FeedbackModal', () => <Feedback input={{}} button={{ onPress: press }} />);

const suggestions: TagSuggestion[] = [
  { type: 'User', item: TEST_USER, subscribed: false },
  { type: 'User', item: { ...TEST_USER, id: '2' }, subscribed: true },
  { type: 'Group', item: TEST_MINIMAL_GROUP, subscribed: false },
];

// toSpliced returns a new array, so the list shared with the first story stays at three. Inserting
// at index 2 and removing none puts the extra user before the group: four items, with a total of
// 10.
storiesOf('Tagging')
  .add('AutocompleteList', () => <AutocompleteList show items={suggestions} total={3} onPress={press} />)
  .add('AutocompleteListOver4', () => (
    <AutocompleteList
      show
      items={suggestions.toSpliced(2, 0, { type: 'User', item: { ...TEST_USER, id: '3' }, subscribed: true })}
      total={10}
      onPress={press}
    />
  ));

/**
 * Made once, outside the story function. Made during render, it would be a new component type each
 * time, and React would remount the stack and lose its place.
 */
const Resources = makeTabStack(tabs.ResourcesStack);
storiesOf('ResourceCenter').add('ResourceCenter', () => <Resources />, { options: { headerShown: false } });
