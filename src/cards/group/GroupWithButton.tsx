import { StyleSheet, View } from 'react-native';
import type { MinimalGroup } from '@/data/group/groupMapper';
import { Button } from '@/design/Button';
import { SvgUri } from '@/design/SvgFromUrl';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';

type Props = {
  group: MinimalGroup;
  buttonText: string;
  /** The button's label for screen readers. */
  buttonLabel: string;
  backgroundColor?: 'primary' | 'alt';
  onPress: () => void;
  /** For a press outside of the button. */
  onOpen?: () => void;
};

export const GroupWithButton = ({ group, onOpen, ...props }: Props) => (
  <View style={styles.row}>
    {onOpen && <Touchable role="link" aria-label={group.name} onPress={onOpen} style={StyleSheet.absoluteFill} />}
    <View style={[styles.tile, { backgroundColor: group.color ?? theme.colorStaticWhite }]}>
      <SvgUri
        uri={group.thumbnail_img}
        width="100%"
        height="100%"
        preserveAspectRatio={theme.componentTopicGroupCellSvgPreserveAspectRatio}
      />
    </View>
    <View style={styles.words}>
      <Text size={3} bold numberOfLines={3} aria-hidden={!!onOpen} style={styles.name}>
        {group.name}
      </Text>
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
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: theme.scale98 },
  tile: {
    width: theme.scale98,
    height: theme.scale98,
    margin: theme.sizeSpacer2,
    borderRadius: 5,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  words: { flex: 1, gap: 10, paddingLeft: theme.sizeSpacer2, pointerEvents: 'box-none' },
  name: { pointerEvents: 'none' },
  button: { alignSelf: 'flex-start' },
});
