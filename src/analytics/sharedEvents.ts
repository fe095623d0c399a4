/*
 * Reports members' posts, comments, replies, reactions and visits to resources, giving each
 * service the same facts in its own shape. The collector gets an event_type with snake_case ids,
 * the messaging platform gets keys prefixed by the kind of event, and the experiment service gets
 * one value with metadata in texts. The handlers hold no state and take their sinks as arguments,
 * so they run outside components and with mocks. They don't wait for the messaging platform: its
 * promise is left to run, and ignore catches a rejection that would otherwise go unhandled.
 */
import type { ReactionType } from '@/base/enums';
import type { MessagingClient } from '@/services/types';
import { MirravelEvents, type AnalyticsEvent } from './events';
import { StatsigEvents, type LogEvent } from './logEvent';

/** The messaging platform sends e-mails and pushes in response to these. */
export const IterableEvents = {
  OnboardingComplete: 'onboardingComplete',
  PostCreated: 'postCreated',
  CommentCreated: 'commentCreated',
  ReplyCreated: 'replyCreated',
  Reaction: 'reaction',
  ViewResourceCenter: 'viewResourceCenter',
} as const;

/** The three services that get the members' social events: collector, messaging platform, experiment service. */
export type AnalyticsSinks = {
  /**
   * Returns nothing to wait for or to catch, unlike trackEvent, so the handlers call it without a
   * catch.
   */
  record: (event: AnalyticsEvent) => void;
  trackEvent: MessagingClient['trackEvent'];
  logEvent: LogEvent;
};

/**
 * Ids and texts may be missing. The collector and the messaging platform get them as they are,
 * while asTexts turns them into '' for the experiment service.
 */
export type Maybe<Value> = Value | null | undefined;
type Written = {
  currentUserId: Maybe<string>;
  groupId: Maybe<string>;
  groupName: Maybe<string>;
  groupType: 'expert_group' | 'user_group';
  /** Ids of the members tagged in the text. */
  linkedUserList: string[];
  postId: Maybe<string>;
  submittedText: Maybe<string>;
  /** The deep link to what was written. */
  url: Maybe<string>;
};
type Commented = Written & {
  commentId: Maybe<string>;
  postDimension: string;
  /** The post's author. */
  postUserId: Maybe<string>;
};
type Replied = Commented & {
  replyId: Maybe<string>;
  /** The author of the comment replied to. */
  commentUserId: Maybe<string>;
};

/** For calls to the messaging platform, whose failures don't matter to the app. */
export const ignore = () => {};

/** The experiment service takes texts only. */
const asTexts = <Name extends string>(ids: Record<Name, Maybe<string>>) =>
  Object.fromEntries(Object.entries<Maybe<string>>(ids).map(([name, id]) => [name, id ?? '']));

export function handlePostCreatedEvent(
  facts: Written & { experimentE5: string | undefined },
  { record, trackEvent, logEvent }: AnalyticsSinks,
) {
  const { groupId, groupType, postId } = facts;
  record({
    event_type: MirravelEvents.PostCreation,
    group_id: groupId,
    post_id: postId,
    submitted_text: facts.submittedText,
  });
  trackEvent(IterableEvents.PostCreated, {
    postUserId: facts.currentUserId,
    postIsExpertGroup: groupType === 'expert_group',
    postGroupName: facts.groupName,
    postLinkedUserList: facts.linkedUserList,
    postLink: facts.url,
  }).catch(ignore);
  // The experiment's variant is the value of the event, and undefined logs it without one. With
  // postId 'p1' and no groupId in a user group, the metadata is { postId: 'p1', groupId: '',
  // group_type: 'user_group' }.
  logEvent(StatsigEvents.Post, facts.experimentE5, { ...asTexts({ postId, groupId }), group_type: groupType });
}

export function handleCommentCreatedEvent(facts: Commented, { record, trackEvent, logEvent }: AnalyticsSinks) {
  const { currentUserId, groupType, postUserId } = facts;
  // Shared by the collector, which gets null ids unchanged, and the experiment service, for which
  // asTexts fills them in. An id added here reaches both.
  const ids = { group_id: facts.groupId, post_id: facts.postId, comment_id: facts.commentId };
  record({ event_type: MirravelEvents.PostComment, ...ids, submitted_text: facts.submittedText });
  // The author of the comment and the author of the post are each sent under two keys with the
  // same value, so a change to one key of a pair has to be made to the other.
  trackEvent(IterableEvents.CommentCreated, {
    commentItblUserID: currentUserId,
    commentUserId: currentUserId,
    commentPostItblUserID: postUserId,
    commentPostUserID: postUserId,
    commentIsExpertGroup: groupType === 'expert_group',
    commentGroupName: facts.groupName,
    commentPostLink: facts.url,
    commentLinkedUserList: facts.linkedUserList,
  }).catch(ignore);
  logEvent(StatsigEvents.Comment, facts.postDimension, { ...asTexts(ids), group_type: groupType });
}

export function handleReplyCreatedEvent(facts: Replied, { record, trackEvent, logEvent }: AnalyticsSinks) {
  const { commentUserId, currentUserId, groupType, postUserId } = facts;
  const ids = {
    group_id: facts.groupId,
    post_id: facts.postId,
    reply_id: facts.replyId,
    comment_id: facts.commentId,
  };
  // The text of a reply isn't sent to the collector, whereas that of a comment is.
  record({ event_type: MirravelEvents.CommentReply, ...ids });
  trackEvent(IterableEvents.ReplyCreated, {
    replyItblUserID: currentUserId,
    replyUserId: currentUserId,
    replyCommenterItblUserID: commentUserId,
    replyCommentUserID: commentUserId,
    replyPostItblUserID: postUserId,
    replyPostUserID: postUserId,
    replyIsExpertGroup: groupType === 'expert_group',
    replyGroupName: facts.groupName,
    replyPostLink: facts.url,
    replyLinkedUserList: facts.linkedUserList,
  }).catch(ignore);
  // The experiment service counts a reply as a comment, so its total for 'create-comment' covers
  // both. The reply_id in the metadata tells them apart.
  logEvent(StatsigEvents.Comment, facts.postDimension, { ...asTexts(ids), group_type: groupType });
}

type ContentId = 'post_id' | 'group_id' | 'comment_id' | 'reply_id' | 'prompt_id' | 'assessment_id';
type Reacted = {
  currentUserId: Maybe<string>;
  postDimension: string;
  /** Given by the server. */
  reactionId: Maybe<string>;
  /** The content's id and its author. */
  reactionOn: string;
  reactionOnUserId: Maybe<string>;
  reactionType: ReactionType;
  snowplowData: { [Id in ContentId]?: Maybe<string> };
  statsigData: { [Id in ContentId | 'group_type']?: string };
  url: Maybe<string>;
};

/** The messaging platform gets no reactions on tips and polls. */
export function handleReactionEvent(
  facts: Reacted,
  { record, trackEvent, logEvent }: AnalyticsSinks,
  isOnTipOrPoll = false,
) {
  const { currentUserId, reactionOn, reactionOnUserId } = facts;
  // A missing id becomes '' because the metadata of logEvent doesn't accept null. The collector
  // gets the same two fields.
  const reaction = { reaction_type: facts.reactionType, reaction_id: facts.reactionId ?? '' };
  // The reaction's fields are spread last, so they win over keys of the same name in snowplowData;
  // the next call does the same with statsigData.
  record({ ...facts.snowplowData, event_type: MirravelEvents.Reaction, ...reaction });
  logEvent(StatsigEvents.Reaction, facts.postDimension, { ...facts.statsigData, ...reaction });
  // This has to stay below the two calls above: a reaction on a tip or poll still counts for the
  // collector and the experiment service.
  if (isOnTipOrPoll) return;
  trackEvent(IterableEvents.Reaction, {
    reactionItblUserID: currentUserId,
    reactionUserId: currentUserId,
    reactionOnItblUserID: reactionOnUserId,
    reactionOnUserId,
    reactionOn,
    reactionPostLink: facts.url,
  }).catch(ignore);
}

export function handleResourceCenterEvent(
  facts: { currentUserId: Maybe<string>; resourceId: string; resourceTabName: string; url: Maybe<string> },
  { record, trackEvent }: Pick<AnalyticsSinks, 'record' | 'trackEvent'>,
) {
  const { currentUserId, resourceId, resourceTabName } = facts;
  // The name of the tab is sent as button_name here and as resourceTabName below. The experiment
  // service isn't told of these visits.
  record({ event_type: MirravelEvents.ResourceBegin, resource_id: resourceId, button_name: resourceTabName });
  trackEvent(IterableEvents.ViewResourceCenter, {
    resourceItblUserID: currentUserId,
    resourceUserId: currentUserId,
    resourceTabName,
    resourceLink: facts.url,
  }).catch(ignore);
}
