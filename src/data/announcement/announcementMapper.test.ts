import { settings } from '@/services/settings';
import type { UserAnnouncementFragment } from '../types';
import { cleanUserAnnouncementsV2, resolveImage } from './announcementMapper';

const announcement: UserAnnouncementFragment = {
  id: '1',
  title: 'Webinar',
  body: null,
  hero_img: '/images/webinar.png',
  cta_caption: 'Sign up',
  cta_url: '/webinar',
  start_at: null,
  end_at: null,
  created_at: '2024-03-01',
  updated_at: '2024-03-01',
};

test('one bad announcement hides no other', () =>
  expect(
    cleanUserAnnouncementsV2([announcement, null, { ...announcement, hero_img: null, created_at: '' }]),
  ).toMatchObject([
    { title: 'Webinar', hero_img: `${settings.stacks.prod.siteRoot}/images/webinar.png`, start_at: '' },
    { __dev__reason: 'cleanUserAnnouncement !p' },
    { __dev__reason: 'Invalid userAnnouncement. Missing created_at' },
  ]));

test.each([
  ['https://images.example.org/1.png', 'https://images.example.org/1.png'],
  ['//images.example.org/1.png', 'http://images.example.org/1.png'],
  ['http://', undefined],
  ['', undefined],
])('the image "%s" is at %s', (path, address) => expect(resolveImage(path)).toBe(address));
