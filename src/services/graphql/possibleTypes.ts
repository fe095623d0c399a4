export const possibleTypes = {
  "CommentParent": [
    "Assessment",
    "Comment",
    "Post",
    "Prompt"
  ],
  "GroupActivityItem": [
    "GroupSubscriberSummary",
    "Post"
  ],
  "HomeFeedItem": [
    "AdviceModule",
    "Article",
    "ExpertPromptCarousel",
    "ExpertPromptQuestion",
    "JorivaGuide101",
    "Post",
    "Prompt",
    "TransitionalPeriodCarouselModule",
    "TransitionalPeriodQuestionModule"
  ],
  "NotificationSubject": [
    "Comment",
    "Group",
    "Post",
    "User"
  ],
  "PinnedItem": [
    "Article",
    "Post"
  ],
  "SimplifiedFeedItem": [
    "Article",
    "JorivaGuide101",
    "Post",
    "Prompt"
  ],
  "TagSearchItem": [
    "Group",
    "User"
  ],
  "TaggedObject": [
    "Group",
    "UserPublicProfile"
  ],
  "UserActivityItem": [
    "Comment",
    "Post"
  ]
};
