/*
 * Prepares the create form: the route gives the group and perhaps a type, and the group's name is
 * queried beside the form state that `useCreateAPostForId` supplies.
 */
import { useCreateAPostForId } from '@/cards/write/useCreateAPost';
import { PostTypeEnum } from '@/cards/write/postTypes';
import { GROUP_MINIMAL } from '@/data/group/groupDocuments';
import { useMappedQueryV2 } from '@/data/query/mappedQuery';
import type { GroupMinimalQuery } from '@/data/types';
import { useParams } from '@/navigation/hooks';

const mapName = ({ data }: { data?: GroupMinimalQuery }) => data?.group?.name;

export function useCreateAPost(testGroupId = '') {
  const { groupId = testGroupId, postType: asked, experiment } = useParams<'CreateAPostScreen'>();
  // A route value that is no known type becomes undefined, so it never reaches the form.
  const postType = Object.values(PostTypeEnum).find((type) => type === asked);
  const { mappedData: name, loading } = useMappedQueryV2(mapName, GROUP_MINIMAL, {
    name: 'GroupMinimal',
    variables: { id: groupId },
    handleFullScreenError: true,
  });
  const form = useCreateAPostForId({ groupId, postType, experiment });
  // Once a name is there, a query that is still loading no longer hides the form.
  return { ...form, basicsLoading: loading && !name, scope: { groupId } };
}
