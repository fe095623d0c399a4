// These functions run inside the measured page, so they can't use anything from outside.

export type Start = { tasks: [start: number, duration: number][]; usable: number; drawings: number };
export type Scroll = { end(): Record<string, number> };

/** Records long tasks, and when the user can first press what `selector` matches. */
export function watchStart(selector: string) {
  const start: Start = (window.__start = { tasks: [], usable: 0, drawings: 0 });
  new PerformanceObserver((list) =>
    start.tasks.push(...list.getEntries().map((entry): [number, number] => [entry.startTime, entry.duration])),
  ).observe({ type: 'longtask', buffered: true });
  const canBeUsed = (element: Element) => {
    const box = element.getBoundingClientRect();
    const hit = document.elementFromPoint(box.x + box.width / 2, box.y + Math.min(box.height / 2, 20));
    return box.width > 0 && element.contains(hit); // false while something covers it, such as the splash screen
  };
  const look = () =>
    [...document.querySelectorAll(selector)].some(canBeUsed)
      ? requestAnimationFrame(() => setTimeout(() => (start.usable = performance.now())))
      : requestAnimationFrame(look);
  requestAnimationFrame(look);
}

/** Counts how often React draws a component until the page can be used. React tells its developer tools of each commit. */
export function watchDrawings() {
  type Fiber = { type: unknown; flags: number; alternate?: Fiber; child?: Fiber; sibling?: Fiber };
  const HAS_WORKED = 1; // React's mark for a component that it has called
  const count = (fiber: Fiber) => {
    if (typeof fiber.type !== 'string' && fiber.type && fiber.flags & HAS_WORKED) window.__start.drawings++;
    if (fiber.child === fiber.alternate?.child) return; // nothing below was looked at
    for (let child = fiber.child; child; child = child.sibling) count(child);
  };
  Object.assign(window, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberUnmount() {},
      onCommitFiberRoot: (_: number, root: { current: Fiber }) => window.__start.usable || count(root.current),
    },
  });
}

export function summary(): Record<string, number> {
  const { tasks, usable } = window.__start;
  const files = (performance.getEntriesByType('resource') as PerformanceResourceTiming[]).filter(
    (entry) => entry.responseEnd <= usable,
  );
  const scripts = files.filter((entry) => entry.initiatorType === 'script' || /\.js($|\?)/.test(entry.name));
  const sum = (list: PerformanceResourceTiming[], key: 'encodedBodySize' | 'decodedBodySize') =>
    list.reduce((total, entry) => total + entry[key], 0) / 1e3;
  return {
    'first paint ms': performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? 0,
    'usable ms': usable,
    'blocked until usable ms': tasks.filter(([at]) => at < usable).reduce((total, [, long]) => total + long - 50, 0),
    'script gzip kB': sum(scripts, 'encodedBodySize'),
    'script unpacked kB': sum(scripts, 'decodedBodySize'),
    'all files kB': sum(files, 'encodedBodySize'),
    requests: files.length + 1,
  };
}

/** Scrolls the longest element to its end or top, and returns its length in screens. */
export function scrollFeed(toEnd: boolean) {
  const [feed] = [...document.querySelectorAll('div')].sort((a, b) => b.scrollHeight - a.scrollHeight);
  feed!.scrollTop = toEnd ? feed!.scrollHeight : 0;
  return feed!.scrollHeight / innerHeight;
}

/** While the page scrolls, records gaps between frames, mounted items, blank areas and the distance. */
export function watchScroll(item: string) {
  const gaps: number[] = [];
  let [far, items, blank, looks, frame, on] = [0, 0, 0, 0, 0, true];
  let last = performance.now();
  window.__start.tasks.length = 0;
  addEventListener('scroll', (event) => (far = Math.max(far, (event.target as Element).scrollTop ?? 0)), true);
  const tick = (now: number) => {
    gaps.push(now - last);
    last = now;
    if (frame++ % 30 === 0) {
      items = Math.max(items, document.querySelectorAll(item).length);
      for (const part of [0.3, 0.5, 0.7]) {
        const hit = document.elementFromPoint(innerWidth / 2, innerHeight * part);
        looks++;
        if (hit && hit.querySelectorAll(item).length > 1) blank++; // hit the list itself, so there is no row here yet
      }
    }
    if (on) requestAnimationFrame(tick);
  };
  requestAnimationFrame(tick);
  window.__scroll = {
    end() {
      on = false;
      const missed = gaps.reduce((total, gap) => total + Math.max(0, Math.round((gap * 60) / 1000) - 1), 0);
      const { tasks } = window.__start;
      return {
        'screens scrolled': far / innerHeight,
        'long tasks': tasks.length,
        'longest task ms': Math.max(0, ...tasks.map(([, duration]) => duration)),
        'dropped frames %': (100 * missed) / (missed + gaps.length),
        'most cards mounted': items,
        'blank %': (100 * blank) / looks,
      };
    },
  };
}
