import type { ScreensOf } from '@/navigation/builtRoutes';
import { BehavioralHealthModalsWithProvider } from './modals/BehavioralHealthModals';

export const exercisesScreens: ScreensOf<'exercises'> = {
  BehavioralHealthModals: () => BehavioralHealthModalsWithProvider,
};
