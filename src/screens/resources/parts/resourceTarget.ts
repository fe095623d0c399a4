import type { DeepLinkTarget } from '@/navigation/deepLinks';

export type ResourceTarget = Extract<DeepLinkTarget, { type: 'resources' }>;

/** A guide's link names it by its title. */
export const guideTarget = ({ id, title }: { id: string; title: string }): ResourceTarget => ({
  type: 'resources',
  section: 'guide',
  topic: title.toLowerCase().trim().replaceAll(' ', '-'),
  topicId: id,
});
