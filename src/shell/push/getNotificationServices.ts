import type { createIterable } from '@/services/iterable';
import type { NotificationService } from '@/services/types';
import { IterableNotificationService } from './IterableNotificationService';
import { RNFirebaseService } from './RNFirebaseService';

/** Only cloud messaging without a messaging client, as in the mock scenarios. */
export const getNotificationServices = (iterable?: ReturnType<typeof createIterable>): NotificationService[] => [
  new RNFirebaseService(),
  ...(iterable ? [new IterableNotificationService(iterable)] : []),
];
