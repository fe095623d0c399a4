import { useRef, useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IntroducingExercises } from '@/cards/exercise/IntroducingExercises';
import { Animation, Animations } from '@/design/Animation';
import type { EIcon } from '@/design/assets';
import { Button } from '@/design/Button';
import { AssetPNG } from '@/design/Icon';
import { Indicator } from '@/design/Indicator';
import { sideBySide } from '@/design/layout';
import { ModalCard } from '@/design/ModalCard';
import { ModalHeader } from '@/design/ModalHeader';
import { BodyF4, HeaderF7 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { useIsReducedMotionEnabled } from '@/design/useIsReducedMotionEnabled';
import { ScrollView } from '@/platform/ScrollView';
import { BHBullet } from '../parts/textParts';
import { useImpression } from '../shared/useExercisePage';
import { useFeatureIntro } from './useFeatureIntro';

/** Introduces the exercises on three pages. Who can't swipe presses the page or the dots. */
export function FeatureIntro() {
  const [index, setIndex] = useState(0);
  const { width } = useWindowDimensions();
  const pager = useRef<ScrollView>(null);
  const isStill = useIsReducedMotionEnabled();
  const next = (index + 1) % pages.length;
  const turn = () => pager.current?.scrollTo({ x: next * width, animated: !isStill });
  const { top, bottom } = useSafeAreaInsets();
  useImpression(`bh_intro_${index + 1}`);
  return (
    <ModalCard
      aria-label="Introducing Exercises"
      color="colorBackgroundPageCreamLite"
      style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}
    >
      <ScrollView
        ref={pager}
        {...sideBySide}
        pagingEnabled
        tabIndex={0} // lets the arrow keys turn the pages
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIndex(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {pages.map((Page, page) => (
          <ScrollView key={page} style={{ width }} contentContainerStyle={styles.fill}>
            <Pressable accessible={false} tabIndex={-1} onPress={next ? turn : undefined} style={styles.page}>
              <Page />
            </Pressable>
          </ScrollView>
        ))}
      </ScrollView>
      <Touchable
        role="button"
        aria-label={`Page ${index + 1} of ${pages.length}. Show page ${next + 1}`}
        onPress={turn}
        style={styles.dots}
      >
        <Indicator numDots={pages.length} value={index + 1} />
      </Touchable>
    </ModalCard>
  );
}

export const FeatureIntroOne = ({ freezeAnimation = false }: { freezeAnimation?: boolean }) => (
  <>
    <View style={styles.animation}>
      <Animation show animation={Animations.featureIntro_1} speed={freezeAnimation ? 0 : 1} />
    </View>
    <View style={styles.text}>
      <IntroducingExercises />
      <BodyF4>In just a few minutes you can:</BodyF4>
      <View>
        <BHBullet marginRight={18}>Learn to manage your child's emotions</BHBullet>
        <BHBullet marginRight={18}>Log their behavior to identify triggers</BHBullet>
        <BHBullet marginRight={18}>Get personalized tips and insights</BHBullet>
      </View>
    </View>
  </>
);

type PageProps = { picture: EIcon; title: string; text: string; children?: ReactNode };

const PicturePage = ({ picture, title, text, children }: PageProps) => (
  <>
    <AssetPNG name={picture} width="100%" height={260} />
    <View style={styles.text}>
      <HeaderF7>{title}</HeaderF7>
      <BodyF4>{text}</BodyF4>
      {children}
    </View>
  </>
);

export const FeatureIntroTwo = () => (
  <PicturePage
    picture="outburst_pause_praise"
    title="Build skills"
    text="Learn expert-developed methods and mindfulness techniques that help you keep your cool during tough moments and confidently handle big emotions."
  />
);

export function FeatureIntroThree() {
  const { onPressClose, onPressBehaviorTracker, onPressExercises } = useFeatureIntro();
  return (
    <>
      <View style={styles.close}>
        <ModalHeader accessibilityLabel="Close" onPress={onPressClose} />
      </View>
      <PicturePage
        picture="behavior_tracker_main"
        title="Find patterns"
        text="Start with the behavior tracker to spot emerging patterns and meaningful clues about your child’s behavior."
      >
        <Button buttonText="Try the Behavior tracker" buttonType="Outline" onPress={onPressBehaviorTracker} />
        <Button buttonText="Explore all exercises" onPress={onPressExercises} />
      </PicturePage>
    </>
  );
}

const pages = [FeatureIntroOne, FeatureIntroTwo, FeatureIntroThree];

const styles = StyleSheet.create({
  screen: { flex: 1, borderRadius: 0 },
  fill: { flexGrow: 1 },
  page: { flexGrow: 1, justifyContent: 'center', paddingVertical: theme.sizeSpacer4 },
  animation: { width: '100%', aspectRatio: 1.25 },
  text: { gap: theme.sizeSpacer4, paddingTop: theme.sizeSpacer4, paddingHorizontal: 32 },
  close: { position: 'absolute', top: 0, right: 0, zIndex: 1 },
  dots: { paddingVertical: theme.sizeSpacer4 },
});
