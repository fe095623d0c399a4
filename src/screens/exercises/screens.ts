import { CalmingDownStack } from './calming/CalmingDownStack';
import { BehavioralHealthLandingComponent } from './landing/BehavioralHealthLanding';
import { BehavioralHealthModalsWithProvider } from './modals/BehavioralHealthModals';
import { ManagingOutburstsStack } from './outbursts/ManagingOutburstsStack';
import { BehaviorTrackerStack } from './tracker/BehaviorTrackerStack';
import { UnderstandingBehaviorStack } from './understanding/UnderstandingBehaviorStack';
import { ParentingStylesStack } from './parentingStyles/ParentingStylesStack';
import { SavedTipsScreen } from './savedTips/SavedTipsScreen';

export const exercisesScreens = {
  BehavioralHealthModals: () => BehavioralHealthModalsWithProvider,
  BehaviorTracker: () => BehaviorTrackerStack,
  CalmingDown: () => CalmingDownStack,
  LandingPage: () => BehavioralHealthLandingComponent,
  ManagingOutbursts: () => ManagingOutburstsStack,
  UnderstandingBehavior: () => UnderstandingBehaviorStack,
  ParentingStyles: () => ParentingStylesStack,
  SavedTips: () => SavedTipsScreen,
};
