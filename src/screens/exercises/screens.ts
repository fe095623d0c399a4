import type { ScreensOf } from '@/navigation/builtRoutes';
import { CalmingDownStack } from './calming/CalmingDownStack';
import { BehavioralHealthModalsWithProvider } from './modals/BehavioralHealthModals';
import { ManagingOutburstsStack } from './outbursts/ManagingOutburstsStack';
import { BehaviorTrackerStack } from './tracker/BehaviorTrackerStack';
import { UnderstandingBehaviorStack } from './understanding/UnderstandingBehaviorStack';

export const exercisesScreens: ScreensOf<'exercises'> = {
  BehavioralHealthModals: () => BehavioralHealthModalsWithProvider,
  BehaviorTracker: () => BehaviorTrackerStack,
  CalmingDown: () => CalmingDownStack,
  ManagingOutbursts: () => ManagingOutburstsStack,
  UnderstandingBehavior: () => UnderstandingBehaviorStack,
};
