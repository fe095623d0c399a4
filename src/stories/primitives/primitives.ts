import { avatarStories } from './avatars';
import { boxes } from './boxes';
import { buttons } from './buttons';
import { controls } from './controls';
import { forms } from './forms';
import { icons } from './icons';
import { links } from './links';
import { tipCard } from '../ratings';
import { tabBars } from './tabs';

export const PrimitivesStoryIndex = {
  ...avatarStories,
  ...boxes,
  ...buttons,
  ...controls,
  ...forms,
  ...icons,
  ...links,
  ...tabBars,
  ...tipCard,
};
