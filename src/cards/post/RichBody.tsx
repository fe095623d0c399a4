import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RichBodyMention, RichBodyPart } from '@/data/post/richBodyMapper';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useTextLinkNavigate } from '@/navigation/deepLinksContainer';
import { useOpenNamed } from './links';
import { parseStringToJSX, useSearch } from './search';

type Props = {
  content: { body: string; rich_body: RichBodyPart[] };
  /** The members and groups that it mentions can be opened. */
  tappable?: boolean;
  /** Greyed and without links: only moderators see it. */
  hidden?: boolean;
  /** Follows the text. */
  appended?: string;
  numberOfLines?: number;
  /** Can be copied. */
  selectable?: boolean;
};

/** What a member wrote, with mentions, web addresses and what is searched for standing out. */
export function RichBody({ content, tappable, hidden, appended, numberOfLines, selectable }: Props) {
  const search = useSearch();
  const { body, rich_body } = content;
  const draw = hidden ? parseStringToJSX : drawWithLinks;
  return (
    <Text size={2} numberOfLines={numberOfLines} selectable={selectable} style={hidden && styles.hidden}>
      {rich_body.length
        ? rich_body.map(({ text, tagged }, index) =>
            tagged ? (
              <Mention key={index} {...tagged} text={text} tappable={tappable && !hidden} />
            ) : (
              draw(search, text)
            ),
          )
        : draw('', body)}
      {appended && draw('', appended)}
    </Text>
  );
}

/** Takes what height is left, and ends with a whole line. */
export function FittedBody({ numberOfLines: most = 100, ...props }: Props) {
  const [height, setHeight] = useState(Infinity);
  const lines = Math.min(most, Math.floor(height / theme.lineHeightDefault2));
  return (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.fitted}>
      {lines > 0 && <RichBody {...props} numberOfLines={lines} />}
    </View>
  );
}

function Mention({ text, tappable, ...named }: RichBodyMention & { text: string; tappable?: boolean }) {
  const open = useOpenNamed()(named);
  return (
    <Text size={2} bold {...(tappable && open && { role: 'link', onPress: open })} style={styles.mention}>
      {text}
    </Text>
  );
}

/** The end of a sentence is no part of the address before it. */
const WEB_ADDRESS = /((?:https?:\/\/|www\.)\S*[^\s.,;:!?'"”’)\]}>])/i;

const drawWithLinks = (search: string, text: string) =>
  text
    .split(WEB_ADDRESS)
    .map((piece, index) => (index % 2 ? <WebLink key={index} address={piece} /> : parseStringToJSX(search, piece)));

function WebLink({ address }: { address: string }) {
  const open = useTextLinkNavigate();
  const uri = /^http/i.test(address) ? address : `https://${address}`;
  return (
    <Text size={2} underline role="link" onPress={() => open(uri)}>
      {address}
    </Text>
  );
}

const styles = StyleSheet.create({
  fitted: { flex: 1, overflow: 'hidden' },
  hidden: { color: theme.colorStaticSlate },
  mention: { color: theme.colorForegroundMidblue },
});
