import type { PayloadAction } from '@reduxjs/toolkit';
import type { PostType, Status } from '@/base/enums';
import { HOME_GROUPS_LIMIT, HOME_POSTS_LIMIT } from '@/base/limits';
import type { Written } from '@/base/mentions';
import type { TimeSinceLaunchCase } from '@/services/monitoring';
import type { CloudConfiguration } from '@/services/types';
import type { IntroductionTopicPill } from '../newOnboarding/newOnboarding';
import { makeSlice, signal } from '../slice';

/**
 * Keys in the device storage: the number of runs, and when the store rating was last asked for. Both go at sign-out.
 */
export const SESSIONS_KEY = 'sessions_key';
export const PROMPT_FOR_RATING_AT = 'prompt_for_rating_at';

type Flags = Record<string, boolean>;
/** A picked picture; the path "NONE" asks for the removal of the current one. */
export type ProfileImage = { path?: string; mime?: string; filename?: string | null };
/**
 * `row`: the first visible post. `result`: the key of the route opened from the search; going back from it reopens
 * that.
 */
export type SearchState = {
  tab: 'Post' | 'Group' | 'Topics';
  didGoBack: boolean;
  prevSearch: string;
  row?: number;
  result?: string;
};
export type TrackingStatus = 'have-not-asked' | 'not-determined' | 'denied' | 'authorized' | 'unavailable';

/** What a member has begun: a comment, a post with its title and type, a log of an exercise, the onboarding. */
export type Draft = Written & {
  /** The time of the last change, in ms. */
  changedAt?: number;
  title?: string;
  postType?: PostType;
  /** The answers of a log or of the onboarding. They are stored as JSON, which has no dates. */
  answers?: object;
  /** The server's id for the log. Sent with another one, it could be there twice. */
  responseId?: number;
  /**
   * Set once it is sent: the ids of the member's own items with the same text, to tell whether a lost answer was a
   * success.
   */
  sameBefore?: string[];
};

/**
 * Marks that the member has set or removed in this run, by id, until an answer of the server agrees. For `data/change/`
 * alone: it corrects the records by these, and screens read the records.
 */
export type MarksOfThisRun = {
  bookmarkedArticles: Flags;
  bookmarkedPosts: Flags;
  contentStatus: Record<string, Status>;
  followedTopics: Flags;
  savedTips: Flags;
  tempJoinedGroups: Flags;
};

/** What the member did or began in this run. Cleared at sign-out: the next account must not see it. */
type MembersOwn = MarksOfThisRun & {
  closedAnnouncements: Flags;
  loadLimitForKinds: { community_groups: number; community_posts: number };
  search: string;
  searchState: SearchState;
  image: ProfileImage;
  introduction: { body: string; topics: IntroductionTopicPill[] } | null;
};

type AppLifecycleState = MembersOwn & {
  /** By member and place. `store/drafts.ts` tells how long they wait. */
  drafts: Record<string, Draft>;
  /** Where the home screen's search module was when it was last pressed. */
  searchModulePageY: number;
  baseUrl?: string;
  cloudConfiguration?: CloudConfiguration;
  trackingStatus: TrackingStatus;
  lastOpened: number;
  online: boolean;
  background: boolean;
  sessions: number;
  hasPromptedForNewUpdate: boolean;
  performanceLog: boolean;
  testingIsUnlocked: boolean;
  /** Whether the experiment client runs, and by what it knows the user. */
  isStatsigInited?: false | 'user_id_and_email' | 'user_id_only';
  /** Incremented whenever weekly reminders change, so that the screens showing them read them again. */
  notificationUpdateCounter: number;
  moduleCompletedCounter: number;
  fullyDrawnReported: boolean;
};

const membersOwn: MembersOwn = {
  bookmarkedArticles: {},
  bookmarkedPosts: {},
  closedAnnouncements: {},
  contentStatus: {},
  followedTopics: {},
  savedTips: {},
  tempJoinedGroups: {},
  loadLimitForKinds: { community_groups: HOME_GROUPS_LIMIT, community_posts: HOME_POSTS_LIMIT },
  search: '',
  searchState: { tab: 'Group', didGoBack: true, prevSearch: '' },
  image: {},
  introduction: null,
};

const initialState: AppLifecycleState = {
  ...membersOwn,
  drafts: {},
  searchModulePageY: 0,
  trackingStatus: 'have-not-asked',
  lastOpened: 0,
  online: true,
  background: false,
  sessions: 0,
  hasPromptedForNewUpdate: false,
  performanceLog: false,
  testingIsUnlocked: false,
  isStatsigInited: false,
  notificationUpdateCounter: 0,
  moduleCompletedCounter: 0,
  fullyDrawnReported: false,
};

export const {
  actions: appLifecycleActions,
  reducer: appLifecycleReducer,
  useAction: useLifecycleAction,
} = makeSlice({
  name: '@appLifecycle',
  initialState,
  setters: {
    onSearchModuleFocus: 'searchModulePageY',
    setBackground: 'background',
    setBaseUrl: 'baseUrl',
    setCloudConfiguration: 'cloudConfiguration',
    setHasPromptedForNewUpdate: 'hasPromptedForNewUpdate',
    setImage: 'image',
    setIntroduction: 'introduction',
    setLastOpened: 'lastOpened',
    setPerformanceLogEnabled: 'performanceLog',
    setReportedFullyDrawn: 'fullyDrawnReported',
    setSearch: 'search',
    setSessions: 'sessions',
    setStatsigInited: 'isStatsigInited',
    setTestingIsUnlocked: 'testingIsUnlocked',
    setTrackingStatus: 'trackingStatus',
    toggleNetwork: 'online',
  },
  reducers: {
    appLaunched: signal(),
    /** Android has ended the screens, but not the scripts: the next screens start the app anew, with another store. */
    screensEnded: signal(),
    requestTracking: signal(),
    reportFullyDrawn: signal(),
    reportTimeSinceLaunch: signal<{
      timeSinceLaunchCase: TimeSinceLaunchCase;
      timeSinceLaunch: number;
      isPrewarmed?: boolean;
    }>(),

    reset: (state) => ({ ...state, ...membersOwn }),

    closeAnnouncement(state, { payload }: PayloadAction<{ announcementId: string }>) {
      state.closedAnnouncements[payload.announcementId] = true;
    },
    didFollowOrUnfollowTopic(state, { payload }: PayloadAction<{ topicId: string; followed: boolean }>) {
      state.followedTopics[payload.topicId] = payload.followed;
    },
    didSaveOrRemoveTip(state, { payload }: PayloadAction<{ tipId: string; saved: boolean }>) {
      state.savedTips[payload.tipId] = payload.saved;
    },
    didBookmarkOrUnbookmarkArticle(state, { payload }: PayloadAction<{ articleId: string; bookmarked: boolean }>) {
      state.bookmarkedArticles[payload.articleId] = payload.bookmarked;
    },
    didBookmarkOrUnbookmarkPost(state, { payload }: PayloadAction<{ postId: string; bookmarked: boolean }>) {
      state.bookmarkedPosts[payload.postId] = payload.bookmarked;
    },
    batchBookmarkPost(state, { payload }: PayloadAction<{ ids: string[]; bookmarked: boolean }>) {
      for (const id of payload.ids) state.bookmarkedPosts[id] = payload.bookmarked;
    },
    didHideShow(state, { payload }: PayloadAction<{ id: string; status: Status }>) {
      state.contentStatus[payload.id] = payload.status;
    },
    toggleGroupSubscribed(state, { payload }: PayloadAction<{ id: string; value: boolean }>) {
      state.tempJoinedGroups[payload.id] = payload.value;
    },
    serverAgreed(state, { payload: { kept, id } }: PayloadAction<{ kept: keyof MarksOfThisRun; id: string }>) {
      delete state[kept][id];
    },
    loadMore(state, { payload }: PayloadAction<{ kind: keyof MembersOwn['loadLimitForKinds']; howManyMore: number }>) {
      state.loadLimitForKinds[payload.kind] += payload.howManyMore;
    },
    setSearchState(state, { payload }: PayloadAction<Partial<SearchState>>) {
      Object.assign(state.searchState, payload);
    },

    keepDraft(state, { payload: { id, draft } }: PayloadAction<{ id: string; draft: Draft | undefined }>) {
      if (draft) state.drafts[id] = draft;
      else delete state.drafts[id];
    },

    incrementNotificationCounter(state) {
      state.notificationUpdateCounter += 1;
    },
    incrementModuleCounter(state) {
      state.moduleCompletedCounter += 1;
    },
    resetModuleCounter(state) {
      state.moduleCompletedCounter = 0;
    },
  },
  extraReducers: (builder) =>
    // By its name, since importing the auth slice would be circular.
    builder.addCase('@auth/logout', (state) => ({ ...state, ...membersOwn, isStatsigInited: false })),
});
