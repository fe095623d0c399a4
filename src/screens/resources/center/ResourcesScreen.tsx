/*
 * Draws the resource center as one scrolling page: the guides, the Behavior Coach block, then a
 * block for each section that is switched on. ResourcesScreen takes its content from useResources
 * and shows nothing but a spinner until the guides have loaded, so the sections start their own
 * queries after that. Each Section loads by its slug and has its own spinner, so a slow one
 * doesn't hold up the rest.
 */
import { StyleSheet, View } from 'react-native';
import { QuietContext } from '@/data/query/useQueryCare';
import { InlineSpinner } from '@/design/InlineSpinner';
import { NothingHere } from '@/design/NothingHere';
import { SectionHeading } from '@/design/SectionHeading';
import { TableDivider } from '@/design/TableDivider';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Padding } from '@/headers/Padding';
import { ScrollView } from '@/platform/ScrollView';
import { ResourceCenterCTA } from './ResourceCenterCTA';
import { ResourceCenterGrid } from './ResourceCenterGrid';
import { useResources, useSection } from './ResourcesHooks';
import { lookAt } from './sections';

/**
 * These are keys of the theme, not colours: components take the key itself, while the styles below
 * look it up with theme[PEACH].
 */
const PEACH = 'colorBackgroundHighPeachTint';
const CREAM = 'colorBackgroundPageCreamLite';

/** The root of the resources tab. */
export function ResourcesScreen() {
  const { ref, scrolling, ltds, loading, error, refetch, sections, onBehaviorCoach } = useResources();
  if (loading) return <InlineSpinner show debugName="Resources" spinnerBackgroundColor={CREAM} />;
  // An error replaces the grid only when there are no guides to show; guides that are already here
  // stay visible if a later request fails.
  return (
    <ScrollView {...scrolling} ref={ref} style={styles.page}>
      <View style={styles.top}>
        <Padding />
        <TableDivider divider="wave" tintColor={PEACH} waveBackgroundColor={CREAM} />
      </View>
      <View style={styles.guides}>
        <SectionHeading>Learning Differences 101</SectionHeading>
        <Text size={3} style={styles.body}>
          Browse our collection of guides to specific learning differences.
        </Text>
        {error && !ltds.length ? (
          <NothingHere text="We’re having trouble loading the guides right now." onRetry={refetch} />
        ) : (
          <ResourceCenterGrid items={ltds} />
        )}
      </View>
      <ResourceCenterCTA
        image={require('@assets/images/behavior_coach.png')}
        title="Behavior Coach"
        body="Deciding what to do when kids misbehave can be hard. Try these quick tips to help improve your child’s behavior."
        buttonTitle="Get some tips"
        customAccessibilityLabel="Get some tips about behavior coach"
        waveBackgroundColor={CREAM}
        tintColor={PEACH}
        divider="triangle"
        onPress={onBehaviorCoach}
      />
      <QuietContext value>
        {sections.map((slug, index) => (
          <Section key={slug} slug={slug} index={index} />
        ))}
      </QuietContext>
    </ScrollView>
  );
}

/**
 * A component of its own because useSection is a hook and can't be called in a loop whose length
 * varies. The index picks the look: 0 gives a cream block with a peach edge, which meets the peach
 * Behavior Coach block above it, and 1 swaps the two colours.
 */
function Section({ slug, index }: { slug: string; index: number }) {
  const { section, onPress } = useSection(slug);
  const look = lookAt(index);
  if (!section) return <InlineSpinner show debugName={slug} spinnerBackgroundColor={look.waveBackgroundColor} />;
  const { title, description, image_url } = section;
  return (
    <ResourceCenterCTA
      {...look}
      image={image_url}
      title={title}
      body={description}
      buttonTitle="View all downloads"
      onPress={onPress}
    />
  );
}

const OVERSCROLL = 500; // keeps the colour above the page when it is pulled down

/**
 * In `top`, the negative margin and the equal padding cancel out: the content stays where it was,
 * and only the background reaches 500 further up.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme[PEACH] },
  top: { marginTop: -OVERSCROLL, paddingTop: OVERSCROLL, backgroundColor: theme[CREAM] },
  guides: {
    gap: theme.sizeSpacer3,
    marginTop: -1, // otherwise some phones show a hairline below the wave
    backgroundColor: theme[PEACH],
    paddingTop: theme.sizeSpacer4,
    paddingHorizontal: theme.sizeSpacer4,
    paddingBottom: theme.sizeSpacer5,
  },
  body: { marginBottom: theme.sizeSpacer3, lineHeight: 26 },
});
