import { leadsSomewhere } from '@/navigation/places';
import { FeedBox } from './FeedBox';
import type { SharedFeedItem } from './feedItems';
import type { DrawingTools } from './feedKind';
import { kindOf } from './kindOf';

/** Whether the app can draw the item, and open what it leads to. */
export function isDrawn(item: SharedFeedItem) {
  const { draw, leadsTo } = kindOf(item);
  const link = leadsTo?.(item);
  return !!draw && (!link || leadsSomewhere(link));
}

export function drawFeedItem(item: SharedFeedItem, tools: DrawingTools) {
  const { draw, box } = kindOf(item);
  const drawing = draw?.(item, tools);
  if (!box) return drawing;
  return (
    <FeedBox {...item} isCard={box === 'card'}>
      {drawing}
    </FeedBox>
  );
}
