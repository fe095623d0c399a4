import type { createIterable } from '@/services/iterable';
import type { NotificationService } from '@/services/types';
import { IterableNotificationService } from './IterableNotificationService';
import { RNFirebaseService } from './RNFirebaseService';

/** Without a client of the messaging platform, as on stand-in services, cloud messaging is alone. */
export const getNotificationServices = (iterable?: ReturnType<typeof createIterable>): NotificationService[] => [
  new RNFirebaseService(),
  ...(iterable ? [new IterableNotificationService(iterable)] : []),
];
