/*
 * Shows a form with two pickers and, below it, the tips and links found for the selection. The
 * data and handlers come from useBehaviorCoach; this side decides where things stand and what
 * happens when tips appear. Tips then reports its position so that the page can scroll to it, and
 * moves the screen reader to the first card. It does the scrolling once per mount, but moves the
 * reader for each new set of tips.
 */
import { useEffect, useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import type { ResourceLink, ResourceTip } from '@/data/resource/resourceMapper';
import { Button } from '@/design/Button';
import { Icon } from '@/design/Icon';
import { NothingHere } from '@/design/NothingHere';
import { Select } from '@/design/Select';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { useIsReducedMotionEnabled } from '@/design/useIsReducedMotionEnabled';
import { moveReaderTo } from '@/platform/focus';
import { ResourceGuideCards } from '../parts/ResourceGuideCards';
import { ResourceGuideHeader } from '../parts/ResourceGuideHeader';
import { ResourcePicture } from '../parts/ResourcePicture';
import { useOpenPage } from '../parts/useOpenPage';
import { useBehaviorCoach } from './BehaviorCoachHooks';

/** Gives tips for a child's age and behavior. */
export function BehaviorCoachScreen() {
  const { grade, challenge, valid, loading, onPress, onRetry, tips, links } = useBehaviorCoach();
  const page = useRef<ScrollView>(null);
  // With reduced motion the page jumps to the tips instead of gliding there.
  const isStill = useIsReducedMotionEnabled();
  // Made once and drawn in one of two places: under the pickers while there are no tips, and
  // afterwards in the top row of the tips, beside the button that expands them.
  const button = (
    <Button
      buttonText="Find some tips"
      buttonType="Shadow"
      buttonSize="Small"
      buttonBackgroundColor="colorBackgroundPageCreamLite"
      buttonDisabled={!valid}
      accessibilityHint={valid ? '' : 'Please fill form to activate button'}
      loading={loading}
      onPress={onPress}
      style={styles.button}
    />
  );
  // The lengths are compared with 0 because `tips.length && …` would yield a bare 0 for an empty
  // list, and React Native can't draw a number outside a Text.
  return (
    <ScrollView ref={page} style={styles.page} contentContainerStyle={styles.content}>
      <ResourceGuideHeader
        title="Behavior Coach"
        body="Deciding what to do when kids misbehave can be hard. Try these quick tips to help improve your child’s behavior."
        id="BEHAVIOR_COACH"
        target={{ type: 'resources', section: 'behavior-coach' }}
      >
        <ResourcePicture source={require('@assets/images/behavior_coach.png')} fit="contain" style={styles.picture} />
      </ResourceGuideHeader>
      <View style={styles.part}>
        <Text aria-hidden size={2} bold>
          Child’s grade level
        </Text>
        <Select {...grade} />
        <Text aria-hidden size={2} bold style={styles.label}>
          Behavioral challenge
        </Text>
        <Select {...challenge} />
        {!tips.length && button}
      </View>
      {onRetry && <NothingHere text="We’re having trouble finding tips right now." onRetry={onRetry} />}
      {tips.length > 0 && (
        <Tips tips={tips} onPlaced={(y) => page.current?.scrollTo({ y, animated: !isStill })}>
          {button}
        </Tips>
      )}
      {links.length > 0 && <Links links={links} />}
    </ScrollView>
  );
}

type TipsProps = {
  tips: ResourceTip[];
  /** Tells how far down the first tips are: they appear below the fold. */
  onPlaced: (y: number) => void;
  /**
   * The search button, which is passed on to the top row of the cards.
   */
  children: ReactNode;
};

function Tips({ tips, onPlaced, children }: TipsProps) {
  const firstTip = useRef<View>(null);
  // A ref rather than state, as changing it needs no new render.
  const isPlaced = useRef(false);
  // Refs are attached before effects run, so the first card can be reached here. The dependency on
  // tips repeats this for a second search, when the component stays mounted and the old cards are
  // replaced.
  useEffect(() => moveReaderTo(firstTip.current), [tips]);
  // The y is relative to the parent. It can go straight to scrollTo only because this View is a
  // direct child of the page's scroll content; wrapping Tips in another View would make it wrong.
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    if (!isPlaced.current) onPlaced(nativeEvent.layout.y);
    // Layout is reported again whenever the height changes, for instance when the cards unfold.
    // Without this flag each of those would pull the page back to the top of the tips.
    isPlaced.current = true;
  };
  return (
    <View onLayout={onLayout} style={styles.part}>
      <ResourceGuideCards cards={tips} firstCard={firstTip}>
        {children}
      </ResourceGuideCards>
    </View>
  );
}

/**
 * The rows are separated by a line on top of each one but the first, so two links have one line
 * between them.
 */
function Links({ links }: { links: ResourceLink[] }) {
  const openPage = useOpenPage();
  return (
    <View style={styles.links}>
      <Text role="heading" size={5} bold style={styles.heading}>
        Dive deeper:
      </Text>
      {links.map(({ id, url, link_text }, index) => (
        <Touchable
          key={id}
          role="link"
          aria-label={link_text}
          onPress={() => openPage(url)}
          style={[styles.link, index > 0 && styles.line]}
        >
          <Text size={3} style={styles.linkText}>
            {link_text}
          </Text>
          <Icon icon_style="arrow_right" width={20} height={16} tint={theme.colorForegroundScarlet} />
        </Touchable>
      ))}
    </View>
  );
}

/**
 * `linkText` takes the free width, which keeps the arrow at the right edge and makes a long text
 * wrap instead of pushing the arrow out.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colorBackgroundPageCreamLite },
  content: { paddingBottom: theme.sizeSpacer6 },
  picture: { aspectRatio: 1.5, maxHeight: 230 },
  part: { gap: theme.sizeSpacer3, paddingTop: theme.sizeSpacer4, paddingHorizontal: theme.sizeSpacer4 },
  label: { marginTop: theme.sizeSpacer2 },
  button: { alignSelf: 'flex-start', marginTop: theme.sizeSpacer3 },
  links: { paddingTop: theme.sizeSpacer6, paddingHorizontal: theme.sizeSpacer4 },
  heading: { marginBottom: theme.sizeSpacer2 },
  link: { flexDirection: 'row', alignItems: 'center', gap: theme.sizeSpacer4, paddingVertical: theme.sizeSpacer4 },
  line: { borderTopWidth: 1, borderTopColor: theme.colorStaticOchreTint },
  linkText: { flex: 1 },
});
