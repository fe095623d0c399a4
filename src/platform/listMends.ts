import { RecyclerViewManager } from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager';
import { RenderStackManager } from '@shopify/flash-list/dist/recyclerview/RenderStackManager';

/**
 * When new rows come above the first visible one, the list scrolls on by their height, so that readers keep their place.
 * At the top it must not: there the newest rows are to be seen. Where this getter, made for animations, says true, it
 * doesn't. Remove when the list has a setting for it.
 */
Object.defineProperty(RecyclerViewManager.prototype, 'animationOptimizationsEnabled', {
  get(this: RecyclerViewManager<unknown>) {
    return this.getAbsoluteLastScrollOffset() <= this.firstItemOffset / 2;
  },
  set() {},
});

// Remove when a row that has left the list no longer shows its neighbour a second time.
type Cleaner = { unProcessedIndices: Set<number>; cleanup: (...args: unknown[]) => void };
const rows = RenderStackManager.prototype as unknown as Cleaner;
const { cleanup } = rows;
rows.cleanup = function (this: Cleaner, ...args) {
  this.unProcessedIndices.clear(); // it would spare one stale row for each of these, which have all been drawn
  cleanup.apply(this, args);
};

/** Out of sight, should a row that has left the list still be drawn. */
const GONE = { x: 0, y: -10_000, width: 0, height: 0 };
// Phones tell a row's size some time after it was drawn. If the row has left the list by then, the list throws, which
// closes the app. Remove when it no longer does.
RecyclerViewManager.prototype.getLayout = function (index) {
  return this.tryGetLayout(index) ?? GONE;
};
