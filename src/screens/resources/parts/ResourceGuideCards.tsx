/*
 * Draws a list of tip cards that share one open state, with a row on top for the caller's content
 * and a button that opens or closes them all. ResourceGuideCards keeps that state and gives the
 * same flag and handler to each ResourceGuideCard, which passes them on to Unfolding. A press on
 * one card's title therefore opens or closes the whole list, just as the button does.
 */
import { memo, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { SawEdge } from '@/cards/prompt/SawEdge';
import type { ResourceTip } from '@/data/resource/resourceMapper';
import { ArrowLink } from '@/design/ArrowLink';
import { boxShadow } from '@/design/boxShadow';
import { Row } from '@/design/layout';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { useIsScreenReaderOn } from '@/design/useIsScreenReaderOn';
import { Unfolding } from './Unfolding';
import { useOpenPage } from './useOpenPage';

/**
 * The cards take these in turn. With five colours, the card at index 5 gets the first one again,
 * as 5 % 5 is 0; the remainder keeps the index within the list however many cards there are.
 */
const colors = [
  theme.colorStaticOchreTint,
  theme.colorStaticPeach,
  theme.colorStaticPeachTint,
  '#D6DCE0',
  theme.colorStaticMidblueLite,
];

/** Cards with tips, which open and close together. `children` are drawn beside that button. */
export const ResourceGuideCards = memo(function ResourceGuideCards(props: {
  cards: ResourceTip[];
  /**
   * Given to the card at index 0 alone, so that a caller can move the screen reader there.
   */
  firstCard?: Ref<View>;
  children: ReactNode;
}) {
  const [expanded, setExpanded] = useState(false);
  const toggle = () => setExpanded(!expanded);
  // With a screen reader on, the button isn't drawn at all, while the caller's content keeps its
  // place in the row.
  const isReaderOn = useIsScreenReaderOn();
  return (
    <View style={styles.list}>
      <Row style={styles.top}>
        <View style={styles.beside}>{props.children}</View>
        {!isReaderOn && (
          // Hidden from screen readers and the keyboard, which open each card by its title.
          <Touchable aria-hidden tabIndex={-1} hitSlop={12} onPress={toggle}>
            <Text size={2} bold underline>
              {expanded ? 'Collapse all' : 'Expand all'}
            </Text>
          </Touchable>
        )}
      </Row>
      {props.cards.map((tip, index) => (
        <ResourceGuideCard
          key={tip.id}
          ref={index === 0 ? props.firstCard : undefined}
          {...tip}
          expanded={expanded}
          onPress={toggle}
          color={colors[index % colors.length]!}
        />
      ))}
    </View>
  );
});

/**
 * `ref` is an ordinary prop here. It travels in `rest`, together with expanded and onPress, to
 * Unfolding, so taking it out of the spread would leave firstCard empty.
 */
type CardProps = ResourceTip & { ref?: Ref<View>; expanded: boolean; onPress: () => void; color: string };

export function ResourceGuideCard({ title, description, links, color, ...rest }: CardProps) {
  const openPage = useOpenPage();
  // Only the first link gets a "Read more" on the card, though Unfolding receives the full list. A
  // tip without links leaves this undefined, and no arrow is drawn.
  const [link] = links;
  return (
    <Unfolding
      {...rest}
      title={title}
      text={description}
      links={links}
      openStyle={styles.open}
      head={
        <>
          <Text size={5} bold style={[styles.title, { backgroundColor: color }]}>
            {title}
          </Text>
          <SawEdge color={color} />
        </>
      }
    >
      <View style={styles.body}>
        <Text size={2} style={styles.text}>
          {description}
        </Text>
        {link && <ArrowLink title="Read more" onPress={() => openPage(link.url)} style={styles.more} />}
      </View>
    </Unfolding>
  );
}

/**
 * `open` clips its content because the coloured title reaches the edges and would otherwise cover
 * the rounded corners.
 */
const styles = StyleSheet.create({
  list: { gap: theme.sizeSpacer4 },
  top: { alignItems: 'flex-end', gap: theme.sizeSpacer4 },
  beside: { flex: 1 },
  open: {
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: theme.colorStaticWhite,
    boxShadow: boxShadow(4, 4, 0, theme.colorStaticBlack, 0.05),
  },
  title: { paddingVertical: theme.sizeSpacer3, paddingHorizontal: theme.sizeSpacer4 },
  body: { gap: theme.sizeSpacer4, padding: theme.sizeSpacer4 },
  text: { lineHeight: 24 },
  more: { alignSelf: 'flex-end' },
});
