import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { firstValueFrom, from, timeout } from 'rxjs';
import { DevReasonError, isDevReason, withoutTexts } from '@/base/devReasons';
import { paramsOfReplies } from '@/cards/item/contentItem';
import { optional } from '@/base/mapper';
import { COMMENT } from '@/data/comment/commentDocuments';
import { cleanSimplifiedCommentV2 } from '@/data/comment/commentMapper';
import { GROUP_BASIC_QUERY } from '@/data/group/groupDocuments';
import { ASSESSMENT } from '@/data/poll/pollDocuments';
import { cleanAssessmentPollV2 } from '@/data/poll/pollMapper';
import { POST } from '@/data/post/postDocuments';
import { cleanSimplifiedPostV2 } from '@/data/post/postMapper';
import { PROMPT } from '@/data/prompt/promptDocuments';
import { cleanPromptV2 } from '@/data/prompt/promptMapper';
import { isDeepLink, parseDeepLink, type DeepLinkTarget } from '@/navigation/deepLinks';
import { leaveFor } from '@/navigation/leaving';
import { findPlace, inHome, step, type Place } from '@/navigation/places';
import { resetTo, type Navigation } from '@/navigation/resetTo';
import { ModalStackEnum } from '@/navigation/routes';
import type { DataDogClient } from '@/services/monitoring';
import type { CloudConfiguration } from '@/services/types';

export const GONE = 'What this link leads to isn’t available. It may have been deleted.';
export const NOWHERE = 'This link doesn’t lead anywhere in the app. It may be out of date.';

/**
 * How long a spinner covers the app while the link's record loads. Later, opening it could close a form that the user
 * has begun.
 */
const RECORD_TIMEOUT_MS = 15_000;
const CACHED_RECORD_TIMEOUT_MS = 3000;

type Surroundings = {
  navigation: Navigation;
  client: ApolloClient;
  stack: CloudConfiguration['stack'];
  datadog: DataDogClient;
  isTester: () => boolean;
  /** Whether the member who followed the link has signed out since. */
  hasLeft: () => boolean;
  preparePerformanceRun: () => void;
  showToast: (message: string) => void;
};

/** Asks the server first, since a cached record may have been deleted. */
async function load<Answer, Variables extends OperationVariables>(
  client: ApolloClient,
  query: TypedDocumentNode<Answer, Variables>,
  variables: Variables,
) {
  const question = { query: query as TypedDocumentNode<Answer>, variables };
  const held = client.readQuery(question);
  try {
    const answer = from(client.query({ ...question, fetchPolicy: 'network-only' }));
    return (await firstValueFrom(answer.pipe(timeout(held ? CACHED_RECORD_TIMEOUT_MS : RECORD_TIMEOUT_MS)))).data;
  } catch (error) {
    if (!held || CombinedGraphQLErrors.is(error)) throw error;
    return held;
  }
}

/** A record by its id, or undefined if the server says that there is none. */
const findRecord = <Answer, Variables extends OperationVariables>(
  ...question: Parameters<typeof load<Answer, Variables>>
) =>
  load(...question).catch((error) => {
    if (!CombinedGraphQLErrors.is(error)) throw error;
  });

/** Tips and polls have the links of posts. */
async function findPost(client: ApolloClient, id: string) {
  const post = optional(cleanSimplifiedPostV2((await findRecord(client, POST, { postId: id }))?.post));
  if (post) return inHome(step('PostScreen', { post }));
  const prompt = optional(cleanPromptV2((await findRecord(client, PROMPT, { id }))?.prompt));
  if (prompt) return inHome(step('TipPostScreen', { prompt }));
  const poll = optional(cleanAssessmentPollV2((await findRecord(client, ASSESSMENT, { id }))?.assessment));
  return poll && inHome(step('PollScreen', { pollId: poll.id }));
}

async function findComment(client: ApolloClient, id: string) {
  const comment = cleanSimplifiedCommentV2((await load(client, COMMENT, { id }))?.comment);
  if (isDevReason(comment)) throw new DevReasonError(comment);
  return comment && inHome(step('RepliesScreen', paramsOfReplies(comment)));
}

/** A group's screen says itself that it could not load, but not that there is no such group. */
async function findGroup(client: ApolloClient, id: string) {
  const hasGroup = await findRecord(client, GROUP_BASIC_QUERY, { id }).then(
    (answer) => !!answer?.group,
    () => true,
  );
  return hasGroup ? inHome(step('GroupScreen', { groupId: id })) : undefined;
}

const findStory = (screenName: string): Place => [
  { name: ModalStackEnum.Storybook, inside: [{ name: 'index' }, { name: decodeURIComponent(screenName) }] },
];

const logFailure = (datadog: DataDogClient) => void datadog.error("useDeepLink Error: Can't open shared thing");

async function open(target: DeepLinkTarget, { navigation, client, ...does }: Surroundings) {
  const show = (place: Place | undefined, otherwise = GONE) => {
    if (!place) return does.showToast(otherwise);
    // Asking for the record may have shown that the session is over: the welcome page then stays.
    const go = () => does.hasLeft() || resetTo(navigation, place);
    void leaveFor(go); // the spinner, which covers any question, waits only for the place
  };
  switch (target.type) {
    case 'post':
      return show(await findPost(client, target.postId));
    case 'comment':
      return show(await findComment(client, target.commentId));
    case 'group':
      return show(await findGroup(client, target.groupId));
    case 'storybook':
      return does.isTester() ? show(findStory(target.screenName)) : undefined; // any web page may have such a link
    case 'performance-test':
      return does.preparePerformanceRun();
    case 'topic':
      return does.showToast(NOWHERE); // has no screen of its own
    default: {
      const place = findPlace(target);
      if (!place) logFailure(does.datadog);
      return show(place, NOWHERE);
    }
  }
}

/** Removes the tracking parameters that campaigns add. */
const withoutQuery = (link: string) => link.replace(/(\/community-app\/[^?#]*).*/s, '$1');

/** The address of the first screen, which is open anyway. */
const namesStart = (path: string) => /\/community-app\/(home|community)?\/?$/.test(path);

/** Opens the place that a link names; where there is none, what is open stays. Fails when the place can't be loaded. */
export async function dispatchDeepLink(link: string, around: Surroundings) {
  const { datadog, stack, showToast } = around;
  const path = withoutQuery(link);
  const target = parseDeepLink(path, stack === 'prod');
  if (!target) return isDeepLink(path) && !namesStart(path) ? showToast(NOWHERE) : undefined;
  try {
    await open(target, around);
  } catch (error) {
    if (error instanceof DevReasonError) {
      const { __dev__cleaner, __dev__reason, __dev__data } = error;
      void datadog.error(`useDeepLink Error ${__dev__cleaner} : ${__dev__reason}`, {
        __dev__data: withoutTexts(__dev__data),
      });
    } else logFailure(datadog);
    if (!(error instanceof DevReasonError || CombinedGraphQLErrors.is(error))) throw error;
    showToast(GONE); // the server has answered that there is no such record
  }
}
