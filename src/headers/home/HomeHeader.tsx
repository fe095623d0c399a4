import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EIcon } from '@/design/assets';
import { TableDivider } from '@/design/TableDivider';
import { theme } from '@/design/theme';
import { useIsReducedMotionEnabled } from '@/design/useIsReducedMotionEnabled';
import { Glide } from '@/platform/Glide';
import { BarButton, BUTTON_MARGIN } from '../BarButton';
import { BarTitle } from '../BarTitle';
import type { HomeFeedTabs } from './homeFeedTabs';
import { TabRow } from './TabRow';

type Props = {
  selectedTab: HomeFeedTabs;
  onTabPress: (tab: HomeFeedTabs) => void;
  title: string;
  badge: string;
  rightIcon: EIcon;
  onRightPress: () => void;
  rightEndIcon: EIcon;
  onRightEndPress?: () => void;
  /** Only the tabs are left then. */
  scrolled: boolean;
};

export const homeHeights = { atTop: 120, scrolled: 60, wave: 35 };

/** The home screen's bar: a greeting with two buttons, and the tabs of the feeds. */
export const HomeHeader = memo(function HomeHeader({
  scrolled,
  title,
  badge,
  selectedTab,
  onTabPress,
  ...rest
}: Props) {
  const duration = useIsReducedMotionEnabled() ? 0 : 200;
  return (
    <View style={[styles.box, { height: scrolled ? homeHeights.scrolled : homeHeights.atTop }]}>
      <Glide isGone={scrolled} duration={duration} style={styles.top}>
        <BarTitle size={5} style={styles.title}>
          {title}
        </BarTitle>
        <BarButton icon={rest.rightIcon} badge={badge} onPress={rest.onRightPress} />
        {rest.onRightEndPress && <BarButton icon={rest.rightEndIcon} onPress={rest.onRightEndPress} />}
      </Glide>
      <TabRow selectedTab={selectedTab} onTabPress={onTabPress} />
      <Glide isGone={scrolled} duration={duration} style={styles.wave}>
        <TableDivider divider="wave2" tintColor="colorBackgroundPageCreamLite" />
      </Glide>
    </View>
  );
});

const SIDE = theme.sizeSpacer4;

const styles = StyleSheet.create({
  box: { justifyContent: 'flex-end', paddingHorizontal: SIDE },
  top: {
    position: 'absolute',
    left: SIDE,
    right: SIDE - BUTTON_MARGIN,
    bottom: homeHeights.scrolled - 7,
    flexDirection: 'row',
    alignItems: 'center',
  },
  title: { flex: 1 },
  wave: { position: 'absolute', top: '100%', left: 0, right: 0 },
});
