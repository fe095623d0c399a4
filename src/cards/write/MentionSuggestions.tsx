import { TAG_SEARCH } from '@/data/group/groupDocuments';
import { cleanTagSearch } from '@/data/group/tagSearchMapper';
import { useMappedQueryArrayV2 } from '@/data/query/mappedQuery';
import { NO_CACHE_QUERY, type QueryResult } from '@/data/query/queryHandlers';
import type { TagSearchQuery } from '@/data/types';
import { AutocompleteList } from './AutocompleteList';
import type { Tagging } from './useTag';

/** The group or post that the text is for. It decides who can be mentioned. */
export type MentionScope = { groupId: string; postId?: string };

type Props = { tagging: Tagging; scope: MentionScope; variant?: 'long' | 'short' };

/** Lists members and groups that match the "@" word. */
export function MentionSuggestions({ tagging, ...rest }: Props) {
  const name = tagging.typed?.name;
  return name ? <Found {...rest} name={name} onPress={tagging.onAutoCompletePress} /> : null;
}

// Keep the last results until the next ones arrive, so that the list doesn't flicker.
const mapFound = ({ data, previousData }: QueryResult<TagSearchQuery, unknown>) => cleanTagSearch(data ?? previousData);

type FoundProps = Omit<Props, 'tagging'> & { name: string; onPress: Tagging['onAutoCompletePress'] };

function Found({ name, scope, ...look }: FoundProps) {
  const { mappedData: items } = useMappedQueryArrayV2(mapFound, TAG_SEARCH, {
    name: 'TAG_SEARCH',
    variables: { ...scope, query: name },
    fetchPolicy: NO_CACHE_QUERY,
    isQuiet: true,
  });
  return <AutocompleteList {...look} show items={items} total={items.length} />;
}
