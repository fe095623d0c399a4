import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { boxShadow } from '@/design/boxShadow';
import { Opener } from '@/design/Opener';
import { Text } from '@/design/Text';
import { TextLink } from '@/design/TextLink';
import { BodyF2, HeaderF5 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { useTextLinkNavigate } from '@/navigation/deepLinksContainer';
import { IconButton } from '@/cards/post/IconButton';
import { SawEdge } from '@/cards/prompt/SawEdge';
import { splitTextLink } from './tipCardMapper';
import type { OnPressBookmark } from './useBHTips';

type Props = {
  tipId: number;
  isSaved: boolean;
  header: string;
  body: string;
  link?: string;
  color?: string;
  onPressBookmark: OnPressBookmark;
  /** The cards of a carousel have the same height and cut long texts. */
  isCarousel?: boolean;
  onPress?: () => void;
};

/** Switches at once on a press, and follows `isSaved` whenever that changes, for example when saving fails. */
function useFlag(isSaved: boolean) {
  const [flag, setFlag] = useState({ isSaved, isOn: isSaved });
  if (flag.isSaved !== isSaved) setFlag({ isSaved, isOn: isSaved });
  return [flag.isOn, () => setFlag({ isSaved, isOn: !flag.isOn })] as const;
}

export function BHTipPostCard({
  tipId,
  isSaved,
  header,
  body,
  link,
  color = theme.colorStaticWhite,
  onPressBookmark,
  isCarousel,
  onPress,
}: Props) {
  const [isOn, turn] = useFlag(isSaved);
  const open = useTextLinkNavigate();
  const { body1, linkText, body2 } = splitTextLink(body);
  return (
    <Opener hasButtons onPress={onPress} activeOpacity={0.7} style={[styles.card, isCarousel && styles.inCarousel]}>
      <View style={[styles.header, { backgroundColor: color }]}>
        <Opener onPress={onPress} style={styles.title}>
          <HeaderF5 numberOfLines={isCarousel ? 2 : undefined} style={styles.left}>
            {header}
          </HeaderF5>
        </Opener>
        <IconButton
          icon={isOn ? 'filled_bookmark' : 'bookmark'}
          label={isOn ? 'Remove from saved tips' : 'Save this tip'}
          onPress={() => {
            onPressBookmark(tipId, isOn ? 'unbookmark' : 'bookmark', header);
            turn();
          }}
        />
      </View>
      <SawEdge color={color} />
      <BodyF2 numberOfLines={isCarousel ? 8 : undefined} style={styles.body}>
        {body1}
        {link && linkText && (
          <TextLink size={2} onPress={() => open(link)} style={styles.link}>
            {linkText}
          </TextLink>
        )}
        {body2 ? <Text size={2}>{body2}</Text> : null}
      </BodyF2>
    </Opener>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 5,
    backgroundColor: theme.colorStaticWhite,
    boxShadow: boxShadow(0, 4, 0, theme.colorStaticBlack, 0.05),
  },
  inCarousel: { height: 332, overflow: 'hidden' }, // fits two lines of title and eight of text
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 20,
    paddingLeft: 32,
    paddingRight: 20,
    borderTopLeftRadius: 5,
    borderTopRightRadius: 5,
  },
  title: { flexShrink: 1 },
  left: { textAlign: 'left' },
  body: { marginTop: 24, marginBottom: 32, marginHorizontal: 32 },
  link: { lineHeight: 22 },
});
