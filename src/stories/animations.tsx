import { Animation, Animations } from '@/design/Animation';
import type { ColorToken } from '@/design/theme';
import { storiesIn } from './storyInfo';

const playing = (name: keyof typeof Animations, animationBackgroundColor?: ColorToken) => ({
  component: () => <Animation show animation={Animations[name]} animationBackgroundColor={animationBackgroundColor} />,
  skipSnapshotTest: true,
});

export const AnimationsStoryIndex = storiesIn('Animations', {
  Confetti: playing('confetti'),
  CryingFaceReaction: playing('cryingFaceReaction'),
  FeatureIntro_1: playing('featureIntro_1'),
  LightSweep: playing('lightSweep', 'colorStaticWhite'),
  PartyPopperReaction: playing('partyPopperReaction'),
  RedHeartReaction: playing('redHeartReaction'),
  SmilingFaceWithHeartsReaction: playing('smilingFaceWithHeartsReaction'),
  ThumbsUpReaction: playing('thumbsUpReaction'),
});
