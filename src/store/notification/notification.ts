import type { PayloadAction } from '@reduxjs/toolkit';
import type { DeviceToken, ReceivedNotification } from '@/services/types';
import { appLifecycleActions } from '../appLifecycle/appLifecycle';
import { makeSlice, signal } from '../slice';

type NotificationState = {
  /** Received messages that wait to be opened, oldest first. */
  pending: ReceivedNotification[];
  /** "dontknow", or the system's answer, of which "granted" and "limited" allow pushes. */
  hasPermission: string;
  /** Push tokens registered with the server in this run. */
  tokens: DeviceToken[];
  /** The number of the session in which pushes were last seen allowed. */
  startingSession: number;
};

const initialState: NotificationState = { pending: [], hasPermission: 'dontknow', tokens: [], startingSession: -1 };

export const {
  actions: notificationActions,
  reducer: notificationReducer,
  useAction: useNotificationAction,
} = makeSlice({
  name: '@notification',
  initialState,
  setters: { setStartingSession: 'startingSession' },
  reducers: {
    checkPermissions: signal(),
    registerOnce: signal<{ userId: string }>(),

    isRegisteredForRemoteNotifications(state, { payload }: PayloadAction<{ registered: string }>) {
      state.hasPermission = payload.registered;
    },
    isRegisteredForRemoteNotificationAndHaveToken(
      state,
      { payload }: PayloadAction<{ registered: string; tokens: DeviceToken[] }>,
    ) {
      state.hasPermission = payload.registered;
      state.tokens = payload.tokens;
    },
    receivedNotification({ pending }, { payload }: PayloadAction<ReceivedNotification>) {
      pending.push(payload);
    },
    popPending({ pending }) {
      pending.shift();
    },
  },
  // Keep `pending`: a notification pressed while signed out opens after sign-in.
  extraReducers: (builder) =>
    builder.addCase(appLifecycleActions.reset, ({ pending }) => ({ ...initialState, pending })),
});
