import { makeReason } from '@/base/devReasons';
import { formatName } from '@/base/text';
import type { RichBodyFragment } from '../types';

/** The group or member that a part of a text mentions. */
export type RichBodyMention = { id: string; name: string; type: 'Group' | 'UserPublicProfile' };

/** A part of a text. All parts joined are the whole text. */
export type RichBodyPart = { text: string; tagged?: RichBodyMention };

type Segment = RichBodyFragment | null;
type Tagged = NonNullable<RichBodyFragment['tagged_object2']>;
type RichBodyHolder = { rich_body?: readonly Segment[] | null };

function mentionOf(tagged?: Tagged | null): RichBodyMention | undefined {
  if (tagged?.__typename === 'Group') return { id: tagged.id, name: tagged.name ?? '', type: 'Group' };
  if (tagged?.__typename === 'UserPublicProfile')
    return { id: tagged.id, name: formatName(tagged), type: 'UserPublicProfile' };
}

const isWhole = (tagged?: Tagged | null) =>
  !!tagged?.id && !!('first_name' in tagged ? tagged.first_name : tagged.name);

/** Skips parts without text, and drops an invalid mention but keeps its text. */
export const cleanRichBody = (holder?: RichBodyHolder | null): RichBodyPart[] =>
  (holder?.rich_body ?? []).flatMap((segment) => {
    if (!segment?.content) return [];
    const tagged = segment.tagged_object2;
    return [{ text: segment.content, tagged: isWhole(tagged) ? mentionOf(tagged) : undefined }];
  });

/** The plain text. */
export const textOf = ({ body, rich_body }: RichBodyHolder & { body?: string | null }) =>
  body ?? (rich_body ?? []).map((segment) => segment?.content ?? '').join('');

const reason = makeReason('cleanRichBodyV2');

/** "null body" or "undefined body" if there is none. */
const lack = (value: unknown, what: string) => (value == null ? `${value} ${what}` : undefined);

function faultOfMention(tagged: Tagged) {
  if (tagged.__typename === 'Group')
    return lack(tagged.id, 'object id, invalid tagged group') ?? lack(tagged.name, 'object name, invalid tagged group');
  if (tagged.__typename !== 'UserPublicProfile') return 'Unexpected value in __typename';
  return formatName(tagged)
    ? lack(tagged.id, 'object id, invalid tagged user')
    : 'invalid object name, invalid tagged user';
}

const faultOfSegment = (segment?: Segment) =>
  lack(segment, 'rich_body') ??
  lack(segment?.content, 'rich_body content') ??
  (segment?.tagged_object2 ? faultOfMention(segment.tagged_object2) : undefined);

const faultOf = (holder?: RichBodyHolder | null) =>
  lack(holder, 'post or comment') ??
  lack(holder?.rich_body, 'field rich_body') ??
  (holder?.rich_body?.length
    ? holder.rich_body.map(faultOfSegment).findLast((fault) => fault !== undefined)
    : 'field rich_body empty array');

/** Refuses the whole text if a part is invalid. */
export function cleanRichBodyV2(holder?: RichBodyHolder | null) {
  const fault = faultOf(holder);
  if (fault) return reason(fault, holder);
  return {
    richBodyElement: (holder?.rich_body ?? []).map((segment): RichBodyPart => ({
      text: segment?.content ?? '',
      tagged: mentionOf(segment?.tagged_object2),
    })),
  };
}
