import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { handleResourceCenterEvent } from '@/analytics/sharedEvents';
import { useAnalyticsSinks } from '@/analytics/sinks';
import type { MinimalLTD } from '@/data/resource/resourceMapper';
import { useUser } from '@/data/user/currentUser';
import { boxShadow } from '@/design/boxShadow';
import { SvgUri } from '@/design/SvgFromUrl';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { createDeepLink } from '@/navigation/deepLinks';
import { useMergeNavigation } from '@/navigation/hooks';
import type { RootState } from '@/store/root';
import { guideTarget } from '../parts/resourceTarget';

function useOpenGuide() {
  const { navigate } = useMergeNavigation();
  const sinks = useAnalyticsSinks();
  const { user } = useUser();
  const store = useStore<RootState>();
  return (guide: MinimalLTD) => {
    navigate('ResourceGuideScreen', { id: guide.id });
    const { baseUrl } = store.getState().appLifecycle;
    const url = baseUrl ? createDeepLink(baseUrl, guideTarget(guide)) : null;
    const facts = { currentUserId: user?.id ?? null, resourceId: guide.id, resourceTabName: guide.title, url };
    handleResourceCenterEvent(facts, sinks);
  };
}

export function ResourceCenterGrid({ items }: { items: MinimalLTD[] }) {
  const openGuide = useOpenGuide();
  return (
    <View style={styles.grid}>
      {items.map((guide) => (
        <Touchable
          key={guide.id}
          role="button"
          aria-label={`Guide for ${guide.title} Learning Differences`}
          onPress={() => openGuide(guide)}
          style={styles.tile}
        >
          <View style={styles.card}>
            <SvgUri uri={guide.thumbnail_img} aria-label={`Art for ${guide.title}`} width="100%" height="100%" />
          </View>
          <Text size={2} bold>
            {guide.title}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: theme.sizeSpacer4 },
  tile: { width: '47%', gap: theme.sizeSpacer2 },
  card: {
    aspectRatio: 4 / 3,
    paddingTop: theme.sizeSpacer2,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: theme.colorStaticWhite,
    boxShadow: boxShadow(4, 4, 0, theme.colorStaticBlack, 0.05),
  },
});
