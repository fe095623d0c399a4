/*
 * Shows a link as a box with its picture or description, title and host. `LinkPreviewFull` picks
 * the frame by `type`, `useOnPress` decides what a press does, and `Content` fills the box with
 * whatever the preview has. The whole box is one pressable area, including the close icon, which
 * has no handler of its own.
 */
import { StyleSheet, View } from 'react-native';
import type { LinkPreview } from '@/data/post/linkPreviewMapper';
import { boxShadow } from '@/design/boxShadow';
import { Icon } from '@/design/Icon';
import { MemoizedFastImage } from '@/design/MemoizedFastImage';
import { Opener } from '@/design/Opener';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { makeMenuAction, useSimpleActionSheet } from '@/design/useSimpleActionSheet';
import { useMergeNavigation } from '@/navigation/hooks';

type Props = LinkPreview & {
  /**
   * Doubles as the key into `styles`, so a new type needs a style of the same name. Only "default"
   * draws the close icon, and only "no-border" goes without the inner box.
   */
  type?: 'default' | 'inline' | 'no-border';
  /**
   * If false, the preview is drawn the same but gets no press handler.
   */
  pressable?: boolean;
  /** Set while the text is being written: a press then offers to remove the preview. */
  onRemove?: () => void;
};

export function LinkPreviewFull({ type = 'default', pressable = true, onRemove, ...preview }: Props) {
  const onPress = useOnPress(preview.url, onRemove);
  return (
    <Opener onPress={pressable ? onPress : undefined} style={styles[type]}>
      <View style={type !== 'no-border' && styles.box}>
        <Content {...preview} />
      </View>
      {type === 'default' && (
        <View style={styles.close}>
          <Icon icon_style="close_outline" width={32} height={32} tint={theme.colorStaticBlack} />
        </View>
      )}
    </Opener>
  );
}

/**
 * Both navigation and action sheet hooks run before the branch, so that their order stays the same
 * if `onRemove` comes or goes between renders.
 */
function useOnPress(uri: string, onRemove?: () => void) {
  const { navigate } = useMergeNavigation();
  const { showSimpleActionSheet } = useSimpleActionSheet();
  if (!onRemove) return () => navigate('WebviewScreen', { uri });
  return async () => {
    const actions = [makeMenuAction('Remove preview', onRemove), makeMenuAction('Cancel', undefined, false, true)];
    // The sheet resolves to the chosen action, which is run here. "Cancel" was made without one,
    // so the optional call does nothing.
    (await showSimpleActionSheet({ actions }))?.();
  };
}

/**
 * Each part is left out if empty. The description appears only when there is no picture, and only
 * then does the title need room at its right, since otherwise the close icon lies over the
 * picture.
 */
function Content({ url, title, image, description }: LinkPreview) {
  const host = hostOf(url);
  return (
    <>
      {!!image && <MemoizedFastImage source={image} style={styles.image} />}
      <View style={styles.text}>
        {!!title && (
          <Text size={2} bold numberOfLines={2} style={!image && styles.besideClose}>
            {title}
          </Text>
        )}
        {!!description && !image && (
          <Text size={2} numberOfLines={2}>
            {description}
          </Text>
        )}
        {!!host && (
          <Text size={2} numberOfLines={1} style={styles.host}>
            {host}
          </Text>
        )}
      </View>
    </>
  );
}

/**
 * `hostname` leaves out scheme, port and path.
 */
function hostOf(url: string) {
  try {
    return new URL(url).hostname;
  } catch {
    // An address that can't be parsed must not break the card; with an empty host, `Content` drops
    // that row.
    return '';
  }
}

const styles = StyleSheet.create({
  default: {
    backgroundColor: theme.colorBackgroundPageCreamLite,
    boxShadow: boxShadow(4, 4, 0, theme.colorStaticBlack, theme.opacity5),
  },
  inline: {
    padding: theme.sizeSpacer4,
    backgroundColor: theme.colorBackgroundPageCreamLite,
    boxShadow: boxShadow(4, 4, 0, theme.colorStaticBlack, theme.opacity5),
  },
  'no-border': { marginBottom: 10, borderBottomWidth: 1, borderColor: theme.colorBackgroundPagePeachTint },
  box: { overflow: 'hidden', borderWidth: 1, borderRadius: theme.borderRadius1, borderColor: theme.colorStaticGrey4 },
  close: {
    position: 'absolute',
    top: theme.sizeSpacer2,
    right: theme.sizeSpacer2,
    borderRadius: theme.borderRadiusCircle,
    backgroundColor: theme.colorStaticWhite,
  },
  image: { height: 160, backgroundColor: theme.colorStaticGrey3 },
  text: {
    paddingTop: theme.sizeSpacer3,
    paddingBottom: theme.sizeSpacer4,
    paddingHorizontal: theme.sizeSpacer4,
    backgroundColor: theme.colorBackgroundPageCreamLite,
  },
  besideClose: { paddingRight: 40 },
  host: { color: theme.colorForegroundSlate },
});
