import { build, cleanArray, required } from '@/base/mapper';
import { site } from '@/services/settings';
import type { UserAnnouncementFragment } from '../types';

export type UserAnnouncement = {
  id: string;
  title: string;
  body?: string | null;
  hero_img: string;
  /** The text of the button. */
  cta_caption: string;
  /** The button's link. */
  cta_url: string;
  start_at: string;
  end_at: string;
  created_at: string;
  updated_at: string;
};

/** Relative addresses belong to the public site, whichever back-end stack the app uses. */
export function resolveImage(path?: string | null) {
  if (!path) return undefined;
  try {
    return new URL(path, site).href;
  } catch {
    return undefined; // not a valid address
  }
}

const missing = (field: string) => `Invalid userAnnouncement. Missing ${field}`;

const cleanUserAnnouncementV2 = build(
  'cleanUserAnnouncementV2',
  (announcement: UserAnnouncementFragment): UserAnnouncement => ({
    id: required(announcement.id, missing('id')),
    title: required(announcement.title, missing('title')),
    body: announcement.body,
    hero_img: resolveImage(announcement.hero_img) ?? '',
    cta_caption: required(announcement.cta_caption, missing('cta_caption')),
    cta_url: required(announcement.cta_url, missing('cta_url')),
    start_at: announcement.start_at ?? '',
    end_at: announcement.end_at ?? '',
    created_at: required(announcement.created_at, missing('created_at')),
    updated_at: required(announcement.updated_at, missing('updated_at')),
  }),
  'cleanUserAnnouncement !p',
);

export const cleanUserAnnouncementsV2 = (announcements?: readonly (UserAnnouncementFragment | null)[] | null) =>
  cleanArray(cleanUserAnnouncementV2, announcements);
