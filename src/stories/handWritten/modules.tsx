/*
 * Registers stories for the group header, announcements and several feed modules. The
 * announcements are variants of one base notice, shown both as separate cards and in a carousel
 * that share the same empty handlers. The handlers of the call-to-action and search stories open
 * an alert, so that a press can be seen to arrive.
 */
import { StyleSheet, View } from 'react-native';
import type { UserAnnouncement } from '@/data/announcement/announcementMapper';
import { theme } from '@/design/theme';
import { STORY_TIME } from '@/devtools/mocks/community';
import { TEST_GROUP, TEST_TOPIC } from '@/devtools/records/groups';
import { TEST_INTERNAL_EXPERT_USER } from '@/devtools/records/people';
import { tile, wide } from '@/devtools/records/pictures';
import { Announcement } from '@/feed/modules/Announcement';
import { AnnouncementModule } from '@/feed/modules/AnnouncementModule';
import { CTAModule } from '@/feed/modules/CTAModule';
import { ExpertModule } from '@/feed/modules/ExpertModule';
import { ResourceCenterModule } from '@/feed/modules/ResourceCenterModule';
import { SearchModule } from '@/feed/modules/SearchModule';
import { showAlert } from '@/platform/alert';
import { OneGroupHeader } from '@/screens/groups/group/OneGroupHeader';
import { storiesOf } from '../registry';

/**
 * One string serves all four date fields of the notice. toISOString writes UTC, so the text does
 * not depend on the device's time zone.
 */
const time = STORY_TIME.toISOString();
const notice = {
  id: '2',
  title: 'It’s almost Friday.',
  body: 'Rest counts as well.',
  hero_img: '',
  cta_caption: 'See what’s new.',
  cta_url: '',
  start_at: time,
  end_at: time,
  created_at: time,
  updated_at: time,
};
/**
 * Fields after the spread replace those of notice. The last entry differs from notice only in its
 * id, which keeps the ids in the list distinct.
 */
const announcements: UserAnnouncement[] = [
  { ...notice, id: '1', title: 'Small steps, big days,', body: '', hero_img: wide, cta_caption: 'Read on' },
  notice,
  { ...notice, id: '3', title: 'The new guides are here.', body: '', hero_img: tile },
  { ...notice, id: '5' },
];
const actions = { onPressAnnouncement: () => {}, onCloseAnnouncement: () => {} };

storiesOf('OneGroupHeader').add('OneGroupHeader', () => (
  <View style={styles.header}>
    <OneGroupHeader group={{ ...TEST_GROUP, topics: [TEST_TOPIC], users: ['mock-user-01', 'mock-user-02'] }} />
  </View>
));

// The cards take only the first three announcements, while the carousel gets all four. The index
// starts at 0, so odd is true for the first and third card, at indexes 0 and 2, and false for the
// second.
storiesOf('Cards')
  .add('AnnouncementStory', () => (
    <View style={styles.cards}>
      {announcements.slice(0, 3).map((announcement, index) => (
        <Announcement key={announcement.id} announcement={announcement} odd={index % 2 === 0} {...actions} />
      ))}
    </View>
  ))
  .add('AnnouncementCarouselStory', () => (
    <View style={styles.carousel}>
      <AnnouncementModule announcements={announcements} {...actions} />
    </View>
  ));

// The search title is given in braces because a quoted JSX attribute does not read \n as a line
// break.
storiesOf('Modules')
  .add('CTAModule', () => (
    <CTAModule
      backgroundColor="alt"
      title="Start a conversation!"
      text={['✋ Have a question?', '👍 Looking for a recommendation?', '😤 Just want to vent?']}
      onPress={() => showAlert('Pressed', 'Press detected.')}
    />
  ))
  .add('SearchModule', () => (
    <SearchModule
      title={'Don’t see what you are\nlooking for?'}
      onSearch={(text) => showAlert('Search', `You searched for ${text}`)}
    />
  ))
  .add('ExpertModule', () => <ExpertModule topic={TEST_TOPIC} user={TEST_INTERNAL_EXPERT_USER} />)
  .add('ResourceCenter', () => <ResourceCenterModule onPress={() => {}} />);

const styles = StyleSheet.create({
  header: { paddingVertical: theme.sizeSpacer5, backgroundColor: theme.colorBackgroundHighPeachTint },
  cards: { gap: 40, padding: 20 },
  carousel: { paddingVertical: 20 },
});
