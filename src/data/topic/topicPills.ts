import { getArrayWithNoDevReasons } from '@/base/devReasons';
import { cleanArray } from '@/base/mapper';
import { cleanMinimalLTDsV2, type MinimalLTD } from '../resource/resourceMapper';
import type { SearchLandingQuery } from '../types';
import { cleanTopicV2, type SimplifiedTopic } from './topicMapper';

/** A topic, or the guide to a learning difference. */
export type TopicPill = (SimplifiedTopic & { type?: 'Topic' }) | (MinimalLTD & { type: 'LTD'; name: string });

const typeOf = (value: unknown) =>
  typeof value === 'object' && value !== null && 'type' in value && value.type != null ? value.type : 'Topic';

const isPillLTD = (value: unknown): value is Extract<TopicPill, { type: 'LTD' }> => typeOf(value) === 'LTD';
export const isPillTopic = (value: unknown): value is SimplifiedTopic => typeOf(value) === 'Topic';

const GUIDE = 'LTD:';

/** A unique key: a guide and a topic may have the same id. */
export const pillKey = (pill: TopicPill) => (isPillLTD(pill) ? GUIDE + pill.id : pill.id);
/** The guide's id, if the pill's key is that of a guide. */
export const guideOf = (key: string) => (key.startsWith(GUIDE) ? key.slice(GUIDE.length) : undefined);

/** Only these guides have no topic of the same name. */
const ownGuides = ['Dyscalculia', 'Written expression disorder'];

const byName = (a: TopicPill, b: TopicPill) => (a.name < b.name ? -1 : Number(a.name > b.name));

export const mapTopicPills = ({ data }: { data?: SearchLandingQuery }): TopicPill[] =>
  getArrayWithNoDevReasons(cleanArray(cleanTopicV2, data?.topics?.items)).sort(byName);

export function mapAllPills({ data }: { data?: SearchLandingQuery }): TopicPill[] {
  const guides = getArrayWithNoDevReasons(cleanMinimalLTDsV2(data?.ltds?.items))
    .filter(({ title }) => ownGuides.includes(title))
    .map((guide) => ({ ...guide, type: 'LTD' as const, name: guide.title }));
  return [...mapTopicPills({ data }), ...guides].sort(byName);
}
