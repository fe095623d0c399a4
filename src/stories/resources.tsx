/*
 * Registers stories for parts of the resource screens, with fixed data. Importing the module is
 * enough: the chain at the end runs then and adds its stories to the suite "Resources" in the
 * order written.
 */
import type { ResourceTip } from '@/data/resource/resourceMapper';
import { Text } from '@/design/Text';
import { makeArticle } from '@/devtools/records/articles';
import { thumbnail } from '@/devtools/records/pictures';
import { showAlert } from '@/platform/alert';
import { ResourceCenterCTA } from '@/screens/resources/center/ResourceCenterCTA';
import { ResourceGuideCards } from '@/screens/resources/parts/ResourceGuideCards';
import { PDLinkArticle } from '@/screens/resources/printables/PDLinkArticle';
import { SavedArticle } from '@/screens/resources/saved/SavedArticle';
import { StartAConversationModal } from '@/screens/resources/StartAConversationModal';
import { storiesOf } from './registry';
import { Scroll } from './storyInfo';

/**
 * Its keys serve two uses: as an entry in a tip's `links`, and spread as the props of
 * PDLinkArticle.
 */
const link = { id: '1', url: 'http://localhost/articles/calmer-mornings', link_text: 'Five steps to a calmer morning' };
/**
 * The title doubles as the id, so two tips with the same title would share an id. All six tips
 * hold the same link object.
 */
const tips: ResourceTip[] = ['Getting out the door', 'Homework', 'Mealtimes', 'Chores', 'Screen time', 'Bedtime'].map(
  (title) => ({ id: title, title, description: 'One direction at a time. Wait until it’s done.', links: [link] }),
);
/**
 * The bookmark date is fixed, so it doesn't depend on the day on which the story is drawn.
 */
const article = makeArticle({ id: 'saved', bookmarkedAt: '2026-01-01T00:00:00Z', isBookmarked: true });

// PDLinkArticle is drawn without and with an article to show both cases. It takes the article
// whole, while SavedArticle takes the article's fields as props.
storiesOf('Resources')
  .add('ResourceGuideCards', () => (
    <Scroll>
      <ResourceGuideCards cards={tips}>
        <Text size={5}>Tips for daily routines:</Text>
      </ResourceGuideCards>
    </Scroll>
  ))
  .add('ResourceCenterCTA', () => (
    <ResourceCenterCTA
      image={thumbnail}
      title="Back to school"
      body="Get the bag, the bedtime, and the new teacher ready before the first bell."
      buttonTitle="View all downloads"
      onPress={() => showAlert('pressed')}
      divider="slope"
      tintColor="colorBackgroundHighPeachTint"
      waveBackgroundColor="colorBackgroundPageCreamLite"
    />
  ))
  .add('PDLinkArticle', () => (
    <>
      <PDLinkArticle {...link} />
      <PDLinkArticle {...link} article={article} />
    </>
  ))
  .add('SavedArticle', () => <SavedArticle {...article} />)
  .add('StartAConversationModal', () => <StartAConversationModal />);
