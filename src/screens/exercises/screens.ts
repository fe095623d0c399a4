import type { ScreensOf } from '@/navigation/builtRoutes';
import { CalmingDownStack } from './calming/CalmingDownStack';
import { BehavioralHealthModalsWithProvider } from './modals/BehavioralHealthModals';
import { ManagingOutburstsStack } from './outbursts/ManagingOutburstsStack';

export const exercisesScreens: ScreensOf<'exercises'> = {
  BehavioralHealthModals: () => BehavioralHealthModalsWithProvider,
  CalmingDown: () => CalmingDownStack,
  ManagingOutbursts: () => ManagingOutburstsStack,
};
