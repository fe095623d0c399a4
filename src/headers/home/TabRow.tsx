import { memo, useMemo, useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { HeaderF3 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { useIsReducedMotionEnabled } from '@/design/useIsReducedMotionEnabled';
import { Glide } from '@/platform/Glide';
import { HomeFeedTabs, tabStringMap } from './homeFeedTabs';

type Place = { originX: number; width: number };

/** Used until the labels have been measured. */
const firstPlaces: Record<HomeFeedTabs, Place> = {
  FOR_YOU: { originX: 0, width: 54 },
  GROUPS: { originX: 74, width: 54 },
  TOPICS: { originX: 149, width: 46 },
  TRENDING: { originX: 218, width: 66 },
};

type Props = { selectedTab: HomeFeedTabs; onTabPress: (tab: HomeFeedTabs) => void };

/** The feeds' names, with a line that slides under the selected one. */
export const TabRow = memo(function TabRow({ selectedTab, onTabPress }: Props) {
  const [places, setPlaces] = useState(firstPlaces);
  const duration = useIsReducedMotionEnabled() ? 0 : 220;
  const tabs = useMemo(() => {
    const measure = (tab: HomeFeedTabs) => (event: LayoutChangeEvent) => {
      const { x, width } = event.nativeEvent.layout;
      const place = { originX: Math.floor(x), width: Math.ceil(width) - 2 * HALF_GAP };
      setPlaces((now) => {
        const isSame = now[tab].originX === place.originX && now[tab].width === place.width;
        return isSame ? now : { ...now, [tab]: place };
      });
    };
    return Object.values(HomeFeedTabs).map((tab) => (
      <Touchable
        key={tab}
        role="tab"
        aria-selected={tab === selectedTab}
        onPress={() => onTabPress(tab)}
        onLayout={measure(tab)}
        style={styles.tab}
      >
        <HeaderF3 role="none" style={tab !== selectedTab && styles.other}>
          {tabStringMap[tab]}
        </HeaderF3>
      </Touchable>
    ));
  }, [selectedTab, onTabPress]);
  const { originX, width } = places[selectedTab];
  return (
    <View role="tablist" style={styles.row}>
      {tabs}
      <Glide x={originX} stretch={width / LINE} duration={duration} style={styles.line} />
    </View>
  );
});

const HALF_GAP = 10;
/** Before `Glide` stretches it to the width of a tab. */
const LINE = 100;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginLeft: -HALF_GAP },
  tab: { paddingTop: 12, paddingBottom: 18, paddingHorizontal: HALF_GAP },
  other: { color: theme.colorForegroundSlate },
  line: {
    position: 'absolute',
    left: HALF_GAP,
    bottom: 8,
    width: LINE,
    height: 4,
    backgroundColor: theme.colorForegroundScarletTint,
  },
});
