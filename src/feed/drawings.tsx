import { FeedBox } from './FeedBox';
import type { SharedFeedItem } from './feedItems';
import type { DrawingTools } from './feedKind';
import { kindOf } from './kindOf';

/** Whether feeds show items of this kind. */
export const isDrawn = (item: SharedFeedItem) => !!kindOf(item).draw;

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
