import { formatName } from '@/base/text';
import { SIMPLIFIED_FEED } from '@/data/feed/feedDocuments';
import { useMappedQueryV2 } from '@/data/query/mappedQuery';
import type { SimplifiedFeedQuery } from '@/data/types';
import { useUser } from '@/data/user/currentUser';
import { Text } from '@/design/Text';
import { useAppVersion } from '@/navigation/prompts';
import { useAuthAction } from '@/store/auth/auth';
import { PlainButton, PlainPage } from './PlainPage';

const countSections = ({ data }: { data?: SimplifiedFeedQuery }) => data?.simplifiedFeed?.sections?.length;

/** The signed-in member's page until the tabs take its place. */
export function MainPage() {
  const { user } = useUser();
  const logout = useAuthAction('logout');
  const { mappedData: sections, loading } = useMappedQueryV2(countSections, SIMPLIFIED_FEED, {
    name: 'SimplifiedFeed',
  });
  useAppVersion(loading);
  return (
    <PlainPage>
      {user && <Text size={3}>{formatName(user)}</Text>}
      {sections !== undefined && <Text>{sections} sections to read</Text>}
      <PlainButton label="Sign out" onPress={() => logout('user-initiated')} />
    </PlainPage>
  );
}
