/*
 * Lays out a group as a row: its picture on a colored tile, then its name above a button. The row
 * keeps no state and doesn't know what the button does; texts and handlers come from the caller.
 * Both the row and the name within it are given `onOpen`, while the button has its own `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import type { MinimalGroup } from '@/data/group/groupMapper';
import { Button } from '@/design/Button';
import { Opener } from '@/design/Opener';
import { SvgUri } from '@/design/SvgFromUrl';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';

type Props = {
  group: MinimalGroup;
  buttonText: string;
  /** The button's label for screen readers. */
  buttonLabel: string;
  /**
   * Leaving it out is the same as 'primary': just 'alt' switches the button to the peach tint.
   */
  backgroundColor?: 'primary' | 'alt';
  onPress: () => void;
  /** For a press outside of the button. */
  onOpen?: () => void;
};

export const GroupWithButton = ({ group, onOpen, ...props }: Props) => (
  <Opener hasButtons onPress={onOpen} style={styles.row}>
    <View style={[styles.tile, { backgroundColor: group.color ?? theme.colorStaticWhite }]}>
      <SvgUri
        uri={group.thumbnail_img}
        width="100%"
        height="100%"
        preserveAspectRatio={theme.componentTopicGroupCellSvgPreserveAspectRatio}
      />
    </View>
    <View style={styles.words}>
      <Opener onPress={onOpen}>
        <Text size={3} bold numberOfLines={3}>
          {group.name}
        </Text>
      </Opener>
      <Button
        buttonText={props.buttonText}
        aria-label={props.buttonLabel}
        buttonType="Shadow"
        buttonSize="Small"
        buttonBackgroundColor={
          props.backgroundColor === 'alt' ? 'colorBackgroundHighPeachTint' : 'colorBackgroundPageCreamLite'
        }
        onPress={props.onPress}
        style={styles.button}
      />
    </View>
  </Opener>
);

/**
 * `overflow` clips the picture to the tile's rounded corners. `alignSelf` keeps the button as wide
 * as its content; otherwise the column would stretch it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: theme.scale98 },
  tile: {
    width: theme.scale98,
    height: theme.scale98,
    margin: theme.sizeSpacer2,
    borderRadius: 5,
    overflow: 'hidden',
  },
  words: { flex: 1, gap: 10, paddingLeft: theme.sizeSpacer2 },
  button: { alignSelf: 'flex-start' },
});
