import { GroupPreview } from '@/cards/group/GroupPreview';
import { useGroupAndPostsSet } from '@/cards/group/useGroupAndPostsSet';
import type { GroupSummary } from '@/data/group/groupSummaryMapper';
import { Empty } from '@/design/layout';
import { theme } from '@/design/theme';
import { FeedHeading } from '../FeedHeading';

type Props = { title?: string; groups: GroupSummary[]; hideReason: boolean };

/** Groups with their latest posts. */
export function GroupAndPostsSet({ title, groups, hideReason }: Props) {
  const actions = useGroupAndPostsSet();
  return (
    <>
      {!!title && <FeedHeading title={title} />}
      <Empty height={theme.sizeSpacer4} />
      {groups.map((group) => (
        <GroupPreview key={group.id} groupSummary={group} hideReason={hideReason} {...actions} />
      ))}
    </>
  );
}
