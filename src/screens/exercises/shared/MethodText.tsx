import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebviewModal } from '@/cards/webview/WebviewScreen';
import { Icon } from '@/design/Icon';
import { TextLink } from '@/design/TextLink';
import { HeaderF7 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { settings } from '@/services/settings';
import { BHBody, BHBullet, BHHeader, BHMethodStep } from '../parts/textParts';
import type { MethodStep } from './method';

const links: Record<string, string> = settings.exerciseLinks;

/** Splitting by it gives text, the link's words, its name, text, and so on. */
const LINK = /\[(.+?)\]\((\w+)\)/;

type WithLinks = { text: string; open: (link: string) => void };

/** Links without an address in the settings are drawn as plain text. */
const Linked = ({ text, open }: WithLinks) =>
  text.split(LINK).map((part, index, parts) => {
    const link = index % 3 === 1 && links[parts[index + 1]!];
    if (index % 3 === 2) return null;
    return link ? (
      <TextLink key={index} size={3} onPress={() => open(link)}>
        {part}
      </TextLink>
    ) : (
      <Fragment key={index}>{part}</Fragment>
    );
  });

const Separator = () => (
  <Icon
    icon_style="wavy_separator"
    width={198}
    height={27}
    tint={theme.colorForegroundOchreTint}
    style={styles.separator}
  />
);

/** The text of a method's step. Logs show it too. */
export function MethodText({ name, why, lead, how, practice }: MethodStep) {
  // A modal of its own, since the route "WebviewScreen" would open below the modal that a log shows this in.
  const [page, setPage] = useState({ link: '', isVisible: false });
  const open = (link: string) => setPage({ link, isVisible: true });
  return (
    <View>
      <HeaderF7 style={styles.name}>{name}</HeaderF7>
      <BHMethodStep>
        <BHHeader>Why?</BHHeader>
        <BHBody>{why}</BHBody>
      </BHMethodStep>
      <Separator />
      <BHMethodStep>
        <BHHeader>How?</BHHeader>
        {lead && <BHBody>{lead}</BHBody>}
        {how.map((text) => (
          <BHBullet key={text}>
            <Linked text={text} open={open} />
          </BHBullet>
        ))}
      </BHMethodStep>
      <Separator />
      <BHMethodStep>
        <BHHeader>Put it into practice</BHHeader>
        <BHBody>
          <Linked text={practice} open={open} />
        </BHBody>
      </BHMethodStep>
      <WebviewModal {...page} setIsVisible={(isVisible) => setPage({ ...page, isVisible })} />
    </View>
  );
}

const styles = StyleSheet.create({
  name: { marginVertical: 32, marginHorizontal: theme.sizeSpacer5 },
  separator: { alignSelf: 'center', marginVertical: 32 },
});
