/** The post types that members can choose. */
export const PostTypeEnum = {
  General: 'GENERAL',
  Question: 'QUESTION',
  Recommendation: 'RECOMMENDATION',
  Venting: 'VENTING',
} as const;
export type ChosenPostType = (typeof PostTypeEnum)[keyof typeof PostTypeEnum];

export const textOfType: Record<ChosenPostType, string> = {
  GENERAL: 'I have something on my mind',
  QUESTION: 'I have a question',
  RECOMMENDATION: 'I need a recommendation',
  VENTING: 'I need to vent',
};
