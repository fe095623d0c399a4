import type { AnimationObject } from 'lottie-react-native';
import { lazy, Suspense, type ComponentProps, type ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import type { Lottie } from '@/platform/Lottie';
import { theme, type ColorToken } from './theme';
import { useIsReducedMotionEnabled } from './useIsReducedMotionEnabled';

type PlayerProps = Omit<ComponentProps<typeof Lottie>, 'source'>;

/** Loads the player and its file when first drawn: put it into a `Suspense`. */
const playerOf = (load: () => Promise<{ default: AnimationObject }>) =>
  lazy(async (): Promise<{ default: ComponentType<PlayerProps> }> => {
    try {
      const [{ Lottie }, { default: source }] = await Promise.all([import('@/platform/Lottie'), load()]);
      return { default: (props: PlayerProps) => <Lottie {...props} source={source} /> };
    } catch {
      return { default: () => null }; // an offline browser can't load it: draw nothing rather than break the page
    }
  });

/** The app's vector animations, by what they are for. */
export const Animations = {
  smilingFaceWithHeartsReaction: playerOf(() => import('@assets/animations/CareReaction.json')),
  thumbsUpReaction: playerOf(() => import('@assets/animations/LikeReaction.json')),
  cryingFaceReaction: playerOf(() => import('@assets/animations/SadReaction.json')),
  redHeartReaction: playerOf(() => import('@assets/animations/LoveReaction.json')),
  partyPopperReaction: playerOf(() => import('@assets/animations/CelebrateReaction.json')),
  confetti: playerOf(() => import('@assets/animations/confetti.json')),
  lightSweep: playerOf(() => import('@assets/animations/lightSweep_short_basic.json')),
  commentsAnimation: playerOf(() => import('@assets/animations/comments_animation.json')),
  postCardHeader: playerOf(() => import('@assets/animations/postCardHeader.json')),
  featureIntro_1: playerOf(() => import('@assets/animations/Feature_intro_1.json')),
};

type Props = PlayerProps & {
  show?: boolean;
  animation: (typeof Animations)[keyof typeof Animations];
  animationBackgroundColor?: ColorToken;
};

/** Loops, as large as its parent allows; doesn't move if the device asks for less motion. */
export function Animation({
  show,
  animation: Player,
  animationBackgroundColor = 'visibilityTransparent',
  ...rest
}: Props) {
  const isStill = useIsReducedMotionEnabled();
  if (!show) return null;
  return (
    <Suspense fallback={null}>
      <Player
        autoPlay={!isStill}
        loop
        resizeMode="contain"
        aria-hidden
        {...rest}
        style={[StyleSheet.absoluteFill, { backgroundColor: theme[animationBackgroundColor] }, rest.style]}
      />
    </Suspense>
  );
}
