import { waitFor } from '@testing-library/react-native';
import type { ViewToken } from '@/platform/List';
import { loadPost, renderAs } from '@test/app';
import type { SharedFeedItem } from './feedItems';
import { useSharedFeedImpressions } from './useSharedFeedImpressions';

test('what comes into view is recorded, each time, if its kind is', async () => {
  let report: ReturnType<typeof useSharedFeedImpressions>;
  const Feed = () => {
    report = useSharedFeedImpressions();
    return null;
  };
  const postId = 'p-tied-shoes';
  const { recorded } = await renderAs('maya', async (client) => {
    await loadPost(client, postId);
    return <Feed />;
  });

  const paddingBelow = 'sizeSpacer3';
  const post: SharedFeedItem = { type: 'new_post', postId, paddingBelow };
  const header: SharedFeedItem = { type: 'simple_header', title: 'Your groups', paddingBelow };
  const token = (item: SharedFeedItem, isViewable: boolean) => ({ item, isViewable }) as ViewToken<SharedFeedItem>;
  report!({ changed: [token(header, true), token(post, true)] });
  report!({ changed: [token(post, false)] });
  report!({ changed: [token(post, true)] });

  const impression = { event_type: 'impression', site_section: 'home_screen', unit_name: 'group_post' };
  await waitFor(() => expect(recorded).toHaveLength(2));
  expect(recorded).toEqual(Array(2).fill({ ...impression, post_id: postId, group_id: expect.any(String) }));
});
