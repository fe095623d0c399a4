import { useApolloClient } from '@apollo/client/react';
import {
  CommonActions,
  NavigationContainerRefContext,
  useNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { useContext, useEffect, useMemo, useRef } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { useStore } from 'react-redux';
import { StatsigEvents, useLogEvent } from '@/analytics/logEvent';
import { handlePostCreatedEvent } from '@/analytics/sharedEvents';
import { useAnalyticsSinks } from '@/analytics/sinks';
import { cleanArray } from '@/base/mapper';
import { idsOfMentions, parseTags, textOfParts, type RichBodyInputPart } from '@/base/richText';
import { GROUP_ACTIVITY_QUERY } from '@/data/group/groupDocuments';
import { CREATE_POST } from '@/data/post/postDocuments';
import { cleanSimplifiedPostV2, type SimplifiedPost } from '@/data/post/postMapper';
import { refresh } from '@/data/query/refresh';
import { listSource, usePagedList } from '@/data/query/usePagedList';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useToast } from '@/design/ToastProvider';
import { createDeepLink } from '@/navigation/deepLinks';
import { useNavigate } from '@/navigation/navigate';
import { useStoreRating } from '@/navigation/prompts';
import type { ParamsOf } from '@/navigation/routeParams';
import type { RootState } from '@/store/root';
import { useFilter } from '../filter/useFilter';
import type { ChosenPostType } from './postTypes';
import { NOTHING, useDraft } from './useDraft';
import { useLinkPreview } from './useLinkPreview';
import { useSendOnce } from './useSendOnce';
import { useTag } from './useTag';

const LATEST_POSTS = 11;

const postsInGroup = listSource({
  name: 'GroupActivityQuery',
  document: GROUP_ACTIVITY_QUERY,
  page: (data) => data.group?.activity,
  map: (items) => cleanArray((item) => (item?.__typename === 'Post' ? cleanSimplifiedPostV2(item) : undefined), items),
});

type Options = {
  groupId: string;
  postType?: ChosenPostType;
  /** The experiment that led the user here, for analytics. */
  experiment?: string;
  /** Tells texts for the same group apart if several can be open at once. */
  place?: string;
  /** Whether the form shows the preview of a link. */
  showsLink?: boolean;
};

/** The draft of a new post in a group, and what sends it. */
export function useCreateAPostForId({ groupId, postType, experiment, place = 'post', showsLink }: Options) {
  const start = useMemo(() => ({ ...NOTHING, title: '', postType: postType ?? ('GENERAL' as const) }), [postType]);
  const written = useDraft(`${place} in ${groupId}`, start);
  const { draft, change, read } = written;
  useEffect(() => {
    if (postType && read().postType !== postType) change({ postType });
  }, [postType, read, change]);
  const logEvent = useLogEvent();
  useEffect(() => {
    if (experiment) logEvent(StatsigEvents.StartPost, experiment);
  }, [experiment, logEvent]);

  const inputRef = useRef<TextInput>(null);
  const tagging = useTag({ inputRef, written: draft, write: change });
  const link = useLinkPreview(draft.text, showsLink);
  const { sending, onCreatePost } = useSendPost({ groupId, experiment, written, featured_url: link.preview?.url });
  const navigate = useNavigate();
  return {
    ...written,
    tagging,
    link,
    sending,
    hasText: !!draft.text.trim(),
    onCreatePost,
    onPressLink: () => navigate('GroupScreen', { groupId }),
  };
}

type Sending = {
  groupId: string;
  experiment?: string;
  written: ReturnType<typeof useDraft>;
  featured_url: string | undefined;
};

function useSendPost({ groupId, experiment, written, featured_url }: Sending) {
  const client = useApolloClient();
  const store = useStore<RootState>();
  const { spinUntilDone } = useSpinner();
  const showToast = useToast();
  const { onUserAction } = useStoreRating();
  const report = useReport(experiment);
  const leave = useLeave(groupId);
  const { text, tags, title = '', postType: type = 'GENERAL' } = written.draft;
  // The user's latest posts show whether the server took a post whose answer was lost.
  const latest = { id: groupId, limit: LATEST_POSTS };
  const list = usePagedList(postsInGroup, latest, { skip: !text });
  const { filter } = useFilter(groupId); // the new post must appear in the list as it is filtered now
  const { sending, send } = useSendOnce(written);

  const post = async () => {
    const rich_body = parseTags(text, tags);
    const body = textOfParts(rich_body).trim();
    const { signedInUserId } = store.getState().auth;
    const isSame = (other: SimplifiedPost) =>
      other.createdById === signedInUserId && other.title.trim() === title.trim() && other.body.trim() === body;
    const create = async () => {
      const input = { type, title, rich_body, group: groupId, ...(featured_url && { featured_url }) };
      const { data } = await client.mutate({ mutation: CREATE_POST, variables: { input } });
      if (!data?.createPost) throw new Error('The server has no new post.');
      return data.createPost;
    };
    const created = await send<Created, SimplifiedPost>({ list, isSame, create });
    if (!created) return;
    void refresh(client, GROUP_ACTIVITY_QUERY, { ...latest, ...filter, skip: 0 });
    showToast('Your question has been posted');
    report(created, rich_body);
    written.drop();
    leave();
    void onUserAction();
  };

  const onCreatePost = () => {
    Keyboard.dismiss();
    if (groupId && text.trim() && !sending) void spinUntilDone(post, false, 'onCreatePost');
  };
  return { sending, onCreatePost };
}

type Created = { id: string; group: { id: string; name: string | null; expert: unknown } | null };

/** Records a new post in analytics. */
function useReport(experimentE5: string | undefined) {
  const store = useStore<RootState>();
  const sinks = useAnalyticsSinks();
  return ({ id: postId, group }: Created, rich_body: RichBodyInputPart[]) => {
    const { auth, appLifecycle } = store.getState();
    const { baseUrl } = appLifecycle;
    const facts = {
      currentUserId: auth.signedInUserId,
      groupName: group?.name,
      groupId: group?.id,
      groupType: group?.expert ? ('expert_group' as const) : ('user_group' as const),
      postId,
      submittedText: null, // members' texts are never sent to analytics
      linkedUserList: idsOfMentions(rich_body),
      url: baseUrl ? createDeepLink(baseUrl, { type: 'post', postId }) : null,
      experimentE5,
    };
    handlePostCreatedEvent(facts, sinks);
  };
}

const FORMS = ['CreateAPostScreen', 'PickAGroupModal'];

/** Closes the form and opens the group, unless the user has left the form meanwhile. */
function useLeave(groupId: string) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const container = useContext(NavigationContainerRefContext);
  const navigate = useNavigate();
  const isInGroup = () => {
    const { name, params } = container?.getCurrentRoute() ?? {};
    return name === 'GroupScreen' && (params as ParamsOf<'GroupScreen'>).groupId === groupId;
  };
  return () => {
    const isOnShow = navigation.isFocused();
    const state = navigation.getState();
    const routes = state.routes.filter(({ name }) => !FORMS.includes(name));
    if (routes.length < state.routes.length)
      navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
    if (isOnShow && !isInGroup()) navigate('GroupScreen', { groupId });
  };
}
