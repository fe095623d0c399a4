/*
 * Shows a group as a pressable row with its picture, its name, a lock if it is private and up to
 * two lines about an expert. The hook builds the press handler, which records the click and then
 * opens the group. During onboarding it replaces the navigation state; otherwise it navigates as
 * usual.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { Icon } from '@/design/Icon';
import { SvgUri } from '@/design/SvgFromUrl';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { useMergeNavigation } from '@/navigation/hooks';
import { RootSNEnum, SharedStackEnum } from '@/navigation/routes';

type Props = {
  id: string;
  name: string;
  /** The address of an SVG. */
  image: string;
  isPrivate?: boolean;
  /** Opening the group then ends the onboarding, so that going back leads into the app. */
  isOnboarding?: boolean;
  /**
   * An empty string counts as missing, here and for the subtitle, so no blank line takes up room.
   */
  expertDisplayName?: string;
  expertSubtitle?: string;
};

function useTopicGroupCell(groupId: string, isOnboarding?: boolean) {
  const { dispatch } = useNavigation();
  const { navigate } = useMergeNavigation();
  const { record } = useRecord();
  return () => {
    // Recorded before the branch, so presses during onboarding are counted too.
    record({ event_type: MirravelEvents.GroupClick, groupId });
    if (!isOnboarding) return navigate(SharedStackEnum.GroupScreen, { groupId });
    // The order is the back stack: `index: 1` shows the group, with the main stack beneath it. A
    // plain `navigate` would leave the onboarding screens there to go back to. Both names must be
    // routes of the navigator that handles the reset.
    const routes = [{ name: RootSNEnum.MainStack }, { name: SharedStackEnum.GroupScreen, params: { groupId } }];
    dispatch(CommonActions.reset({ index: 1, routes }));
  };
}

/**
 * The props are strings and booleans, so the plain comparison of `memo` is enough. The handler is
 * made inside, so its new identity on each render doesn't defeat it.
 */
export const TopicGroupCell = memo(function TopicGroupCell({
  id,
  name,
  image,
  isPrivate,
  isOnboarding,
  expertDisplayName,
  expertSubtitle,
}: Props) {
  const onPress = useTopicGroupCell(id, isOnboarding);
  return (
    <Touchable role="button" onPress={onPress} style={styles.row}>
      <View aria-hidden style={styles.picture}>
        <SvgUri
          uri={image}
          width={SIDE}
          height={SIDE}
          preserveAspectRatio={theme.componentTopicGroupCellSvgPreserveAspectRatio}
        />
      </View>
      <View style={styles.texts}>
        <Text size={3} bold numberOfLines={2}>
          {name}{' '}
          {isPrivate && <Icon icon_style="key_lock" width={14} height={14} tint={theme.colorForegroundDarkblue} />}
        </Text>
        {!!expertDisplayName && <Text style={styles.expert}>{expertDisplayName}</Text>}
        {!!expertSubtitle && <Text style={styles.expert}>{expertSubtitle}</Text>}
      </View>
    </Touchable>
  );
});

/**
 * Shared by the SVG and its frame, so the picture fills the frame. It has to stay above `styles`,
 * which reads it while the module loads.
 */
const SIDE = 84;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: theme.componentTopicGroupCellContainerMarginBottom,
    paddingHorizontal: theme.componentTopicGroupCellContainerPaddingHorizontal,
  },
  picture: {
    width: SIDE,
    height: SIDE,
    marginRight: theme.componentTopicGroupCellSvgContainerMarginRight,
    borderRadius: theme.componentTopicGroupCellSvgContainerBorderRadius,
    overflow: 'hidden',
  },
  texts: { flex: 1 },
  expert: {
    fontSize: theme.sizeFont2,
    lineHeight: theme.lineHeightDefault2,
    color: theme.componentTopicGroupCellCountColor,
  },
});
