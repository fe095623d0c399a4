/*
 * Merges the indexes of five suites into one lookup by story name. Where two indexes use the same
 * name, the later one in the list wins.
 */
import { AnimationsStoryIndex } from './animations';
import { CardsStoryIndex } from './cards';
import { ComponentsStoryIndex } from './components';
import { PrimitivesStoryIndex } from './primitives/primitives';
import { ScreensStoryIndex } from './screens';
import type { StoryInfo } from './storyInfo';

/**
 * Compares by character code, so capitals sort before small letters.
 */
const inOrder = (index: Record<string, StoryInfo>) => Object.entries(index).sort(([a], [b]) => (a < b ? -1 : 1));

/** All stories by name, sorted within each index. */
export const StoryCatalog: Record<string, StoryInfo> = Object.fromEntries(
  [AnimationsStoryIndex, CardsStoryIndex, ComponentsStoryIndex, PrimitivesStoryIndex, ScreensStoryIndex].flatMap(
    inOrder,
  ),
);
