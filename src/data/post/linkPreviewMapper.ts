/*
 * Maps a link's preview. Title, image and description may be missing, but without a url the
 * preview is refused, and makePost then leaves it out.
 */
import { build, optional, required } from '@/base/mapper';
import type { UrlPreviewFragment } from '../types';

export type LinkPreview = { title?: string; image?: string; description?: string; url: string };

export const cleanLinkPreviewV2 = build(
  'cleanLinkPreviewV2',
  ({ title, image, description, url }: UrlPreviewFragment): LinkPreview => ({
    title: optional(title),
    image: optional(image),
    description: optional(description),
    url: required(url, 'No valid url'),
  }),
);
