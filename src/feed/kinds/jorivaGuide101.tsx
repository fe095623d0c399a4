/*
 * Draws a guide as a card, after `map` has reduced the entry to the guide's own shape.
 */
import { optional } from '@/base/mapper';
import { cleanGuideV2, type GuideCard } from '@/data/feed/simplifiedHomeMapper';
import type { FeedKind } from '../feedKind';
import { Guides101Component } from '../modules/Guides101Component';

declare module '../feedItems' {
  interface FeedKinds {
    joriva_guide101: { jorivaGuide101: GuideCard };
  }
}

export const jorivaGuide101: FeedKind<'joriva_guide101'> = {
  key: ({ jorivaGuide101 }) => jorivaGuide101.id,
  map(entry) {
    const jorivaGuide101 = optional(cleanGuideV2(entry));
    // Wraps the guide only if there is one; otherwise the missing value itself is returned.
    return jorivaGuide101 && { jorivaGuide101 };
  },
  box: 'card',
  draw: ({ jorivaGuide101 }) => <Guides101Component guide={jorivaGuide101} />,
  // The button's label is reported as its name, so new wording changes the reported value too.
  impression: ({ jorivaGuide101 }) => ({ unit_name: 'resources_tab', button_name: jorivaGuide101.cta }),
};
