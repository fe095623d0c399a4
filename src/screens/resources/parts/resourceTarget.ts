import type { DeepLinkTarget } from '@/navigation/deepLinks';

export type ResourceTarget = Extract<DeepLinkTarget, { type: 'resources' }>;

/** Links to guides contain the title. */
export const guideTarget = ({ id, title }: { id: string; title: string }): ResourceTarget => ({
  type: 'resources',
  section: 'guide',
  topic: title.toLowerCase().trim().replaceAll(' ', '-'),
  topicId: id,
});
