import { RecyclerViewManager } from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager';
import { RenderStackManager } from '@shopify/flash-list/dist/recyclerview/RenderStackManager';

/**
 * When rows come above the first visible one, the list scrolls on by their height. That is for those who have scrolled
 * down: whoever still sees most of what stands above the rows is to see the newest. This getter, made for animations, is
 * the only way to tell it.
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
