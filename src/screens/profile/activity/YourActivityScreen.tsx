/*
 * Shows the member's activity as a paged list, with the data and scroll handlers from
 * useYourActivity and a YourActivityCell for each item.
 */
import { StyleSheet } from 'react-native';
import { ProfileTop } from '@/design/ProfileTop';
import { theme } from '@/design/theme';
import { PagedList } from '@/feed/PagedList';
import { useYourActivity, type Activity } from './YourActivityHooks';
import { YourActivityCell } from './YourActivityCell';

export function YourActivityScreen() {
  const { list, scroll } = useYourActivity();
  return (
    <PagedList
      {...scroll}
      list={list}
      draw={drawActivity}
      header={header}
      failed="We’re having trouble loading your activity right now."
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * Defined outside the component, like the header below, so the list gets the same function and
 * element on each render.
 */
const drawActivity = (item: Activity) => <YourActivityCell item={item} />;
const header = <ProfileTop title="Your activity" />;

const styles = StyleSheet.create({
  list: { backgroundColor: theme.colorBackgroundPageCreamLite },
  content: { paddingBottom: theme.sizeSpacer4 },
});
