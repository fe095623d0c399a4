import { useCallback, useEffect, useRef, useState } from 'react';
import { StatsigGates, useGate } from '@/analytics/gates';
import { ADDRESS } from '@/base/text';
import { cleanLinkPreviewV2 } from '@/data/post/linkPreviewMapper';
import { URL_PREVIEW } from '@/data/post/postDocuments';
import { useMappedQueryV2 } from '@/data/query/mappedQuery';
import type { UrlPreviewQuery } from '@/data/types';

const LINK = new RegExp(`\\bhttps?://${ADDRESS}`, 'gi');
const ONLY_BEGUN = /^https?:\/\/www\.[A-Z0-9]{3,}$/i;

export const findLink = (text: string) =>
  (text.match(LINK) ?? [])
    .filter((link) => !ONLY_BEGUN.test(link))
    .map((link) => link.replace(/^http:\/\//i, 'https://'));

const mapPreview = ({ data }: { data?: UrlPreviewQuery }) => data && cleanLinkPreviewV2(data.urlPreview);

/**
 * The preview of the first link in a text being written. `remove` rejects that link and looks for the next one. Where the
 * preview isn't shown, it goes with its link: nobody could remove it.
 */
export function useLinkPreview(text: string, isShown = true) {
  const enabled = useGate(StatsigGates.FeatureLinkPreview);
  const [held, setLink] = useState<string>();
  const link = held && (isShown || findLink(text).includes(held)) ? held : undefined;
  const [rejected, setRejected] = useState<string[]>([]);
  const seen = useRef('');
  useEffect(() => {
    if (link) return;
    const hasJumped = Math.abs(text.length - seen.current.length) > 1; // text was pasted
    seen.current = text;
    if (hasJumped || text.endsWith(' ')) setLink(findLink(text).find((found) => !rejected.includes(found)));
  }, [text, link, rejected]);

  const remove = useCallback(() => {
    if (link) setRejected((before) => [...before, link]);
    setLink(undefined);
  }, [link]);
  const { mappedData } = useMappedQueryV2(mapPreview, URL_PREVIEW, {
    name: 'URL_PREVIEW',
    variables: { url: link ?? '' },
    skip: !link || !enabled,
    isQuiet: true,
    onError: remove,
  });
  return { enabled, preview: (link && mappedData) || undefined, remove };
}
