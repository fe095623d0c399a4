import { useState } from 'react';
import { StyleSheet, View, type LayoutRectangle } from 'react-native';
import { ADDRESS, runOn } from '@/base/text';
import type { RichBodyMention, RichBodyPart } from '@/data/post/richBodyMapper';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useTextLinkNavigate } from '@/navigation/deepLinksContainer';
import { willBeCut } from './cutText';
import { useOpenNamed } from './links';
import { parseStringToJSX, useSearch } from './search';

type Props = {
  content: { body: string; rich_body: RichBodyPart[] };
  /** Mentions open the member or group. */
  tappable?: boolean;
  /** Grey and without links, for hidden posts that only moderators see. */
  hidden?: boolean;
  /** Added after the text. */
  appended?: string;
  numberOfLines?: number;
  /** In a card that is narrower than the screen. */
  width?: number;
  selectable?: boolean;
};

/** A member's text, with mentions, web links and the searched words highlighted. */
export function RichBody({ content, tappable, hidden, appended, numberOfLines, width, selectable }: Props) {
  const search = useSearch();
  const { body, rich_body } = content;
  const draw = hidden ? parseStringToJSX : drawWithLinks;
  const fit = willBeCut(body, numberOfLines, width) ? runOn : String;
  return (
    <Text size={2} numberOfLines={numberOfLines} selectable={selectable} style={hidden && styles.hidden}>
      {rich_body.length
        ? rich_body.map(({ text, tagged }, index) =>
            tagged ? (
              <Mention key={index} {...tagged} text={text} tappable={tappable && !hidden} />
            ) : (
              draw(search, fit(text))
            ),
          )
        : draw('', fit(body))}
      {appended && draw('', appended)}
    </Text>
  );
}

/** Shows as many whole lines as there is room for. */
export function FittedBody({ numberOfLines: most = 100, ...props }: Props) {
  const [room, setRoom] = useState<LayoutRectangle>();
  const lines = Math.min(most, Math.floor((room?.height ?? Infinity) / theme.lineHeightDefault2));
  return (
    <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)} style={styles.fitted}>
      {lines > 0 && <RichBody {...props} numberOfLines={lines} width={room?.width} />}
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

const WEB_ADDRESS = new RegExp(`((?:https?://|www\\.)${ADDRESS})`, 'i');

const drawWithLinks = (search: string, text: string) =>
  text
    .split(WEB_ADDRESS)
    .map((piece, index) => (index % 2 ? <WebLink key={index} address={piece} /> : parseStringToJSX(search, piece)));

function WebLink({ address }: { address: string }) {
  const open = useTextLinkNavigate();
  const uri = `https://${address.replace(/^https?:\/\//i, '')}`; // phones open no plain http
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
