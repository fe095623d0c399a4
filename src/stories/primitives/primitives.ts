import { avatarStories } from './avatars';
import { boxes } from './boxes';
import { buttons } from './buttons';
import { controls } from './controls';
import { exercises } from './exercises';
import { forms } from './forms';
import { icons } from './icons';
import { links } from './links';
import { tabBars } from './tabs';

export const PrimitivesStoryIndex = {
  ...avatarStories,
  ...boxes,
  ...buttons,
  ...controls,
  ...exercises,
  ...forms,
  ...icons,
  ...links,
  ...tabBars,
};
