/*
 * Lists the behaviors related to a guide, each as a title that unfolds into an explanation and
 * links. The list owns the open state and hands each row its own flag and handler, so the rows
 * themselves keep none. Pressing a title updates the list's state, which renders the rows anew.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GuideBehavior } from '@/data/resource/guideMapper';
import { Caret } from '@/design/Icon';
import { Row } from '@/design/layout';
import { Text } from '@/design/Text';
import { TextLink } from '@/design/TextLink';
import { theme } from '@/design/theme';
import { Unfolding } from '../parts/Unfolding';
import { useOpenPage } from '../parts/useOpenPage';

/** Typical behaviors, each with its reason and a link. */
export const ResourceGuideBehaviors = memo(function ResourceGuideBehaviors(props: { behaviors: GuideBehavior[] }) {
  // Keyed by the behavior's id; an id that isn't there yet counts as closed. Rows open
  // independently: pressing a, then b, gives both true, and pressing a again leaves only b open.
  // Each press makes a new object, because React skips the render if it gets the same one back.
  const [expanded, setExpanded] = useState<Record<string, boolean>>({});
  // The dividing line belongs to the View around a row, not to the row. For the first row the
  // style is false, which React Native ignores.
  return (
    <View style={styles.section}>
      <Text role="heading" size={5} bold style={styles.heading}>
        Explore related behaviors:
      </Text>
      {props.behaviors.map((behavior, index) => (
        <View key={behavior.id} style={index > 0 && styles.line}>
          <ResourceGuideBehavior
            {...behavior}
            expanded={!!expanded[behavior.id]}
            onPress={() => setExpanded({ ...expanded, [behavior.id]: !expanded[behavior.id] })}
          />
        </View>
      ))}
    </View>
  );
});

type Props = GuideBehavior & { expanded: boolean; onPress: () => void };

/**
 * Whether it is open is decided by the caller: onPress only asks for a change, and nothing happens
 * until a new `expanded` comes in.
 */
export function ResourceGuideBehavior({ title, description, links, expanded, onPress }: Props) {
  const openPage = useOpenPage();
  // A link without a text counts as an empty name, so that the joined text never contains "null"
  // or "undefined". A description D with links A and B becomes "D A,B".
  const names = links.map(({ link_text }) => link_text ?? '');
  return (
    <Unfolding
      title={title}
      text={`${description} ${names.join(',')}`}
      links={links}
      expanded={expanded}
      onPress={onPress}
      head={
        <Row style={styles.head}>
          <Text size={3} bold style={styles.title}>
            {title}
          </Text>
          <Caret isOpen={expanded} tint={theme.colorForegroundScarlet} />
        </Row>
      }
    >
      <View style={styles.body}>
        <Text size={3} style={styles.text}>
          {description}
        </Text>
        {links.map(({ id, url, link_text }) => (
          <TextLink key={id} size={3} onPress={() => openPage(url)} style={styles.text}>
            {link_text}
          </TextLink>
        ))}
      </View>
    </Unfolding>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: theme.sizeSpacer6, paddingHorizontal: theme.sizeSpacer4 },
  heading: { marginBottom: theme.sizeSpacer2 },
  line: { borderTopWidth: 1, borderTopColor: theme.colorStaticOchreTint },
  head: { alignItems: 'center', gap: theme.sizeSpacer3, paddingVertical: theme.sizeSpacer4 },
  title: { flex: 1 },
  body: { alignItems: 'flex-start', gap: theme.sizeSpacer4, paddingBottom: theme.sizeSpacer5 },
  text: { lineHeight: 26 },
});
