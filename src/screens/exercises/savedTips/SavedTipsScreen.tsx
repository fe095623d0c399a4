import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFreshList } from '@/data/query/useFreshList';
import { SAVED_TIPS_LIMIT, savedTips } from '@/data/tip/savedTips';
import type { TBHTip } from '@/data/tip/tipMapper';
import { ProfileTop } from '@/design/ProfileTop';
import { theme } from '@/design/theme';
import { PagedList } from '@/feed/PagedList';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { useStickyNavbar } from '@/headers/useStickyNavbar';
import { useMergeNavigation, useSearchFromHome } from '@/navigation/hooks';
import { BHTipCard } from '../parts/BHTipCard';
import { tipMapper } from '../parts/tipCardMapper';
import { useImpression } from '../shared/useExercisePage';

function useSavedTips() {
  const { goBack } = useMergeNavigation();
  const { onSearchIconPressed } = useSearchFromHome();
  useImpression('saved_tips');
  useStickyNavbar({
    title: '',
    titleFontSize: 3,
    titleAlign: 'center',
    navbarBackgroundColor: 'colorBackgroundHighPeachTint',
    onBackPress: goBack,
    onRightEndPress: onSearchIconPressed,
  });
  const { onScroll, scrollEventThrottle } = useStickyDidScroll();
  const list = useFreshList(savedTips, { limit: SAVED_TIPS_LIMIT });
  const [unsavedBefore] = useState(() => list.rows.filter(({ saved }) => !saved).map(({ id }) => id));
  const rows = list.rows.filter(({ id, saved }) => saved || !unsavedBefore.includes(id));
  return { list: { ...list, rows }, scroll: { onScroll, scrollEventThrottle } };
}

/** All saved tips. A tip that is unsaved here stays until the member leaves, so that it can be saved again. */
export function SavedTipsScreen() {
  const { list, scroll } = useSavedTips();
  return (
    <PagedList
      {...scroll}
      list={list}
      draw={drawTip}
      keyOf={keyOf}
      header={header}
      style={styles.page}
      contentContainerStyle={styles.content}
    />
  );
}

const keyOf = ({ id }: TBHTip) => String(id);
const drawTip = (tip: TBHTip) => (
  <View style={styles.tip}>
    <BHTipCard tip={tipMapper(tip)} />
  </View>
);
const header = <ProfileTop title="Saved tips" />;

const styles = StyleSheet.create({
  page: { backgroundColor: theme.colorBackgroundPageCreamLite },
  content: { paddingBottom: theme.sizeSpacer6 },
  tip: { marginTop: theme.sizeSpacer4, marginHorizontal: 20 },
});
