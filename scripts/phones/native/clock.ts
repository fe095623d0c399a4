import { runInContext, type Context } from 'node:vm';
import type { Answers, Call, RunningApp } from './running';

/** Timers, turns of the event loop, and a clock that a walk can put forward. */
export function imitateClock(app: RunningApp, phone: Context): Answers {
  const whenRunning =
    (work: Call): Call =>
    (...args) =>
      app.isStopped ? app.soon(() => whenRunning(work)(...args)) : work(...args);
  const start = app.timer(setTimeout);
  const startTimer: typeof start = (work, ...more) => start(whenRunning(work), ...more);
  Object.assign(phone, {
    setTimeout: startTimer,
    setInterval: app.timer(setInterval),
    clearTimeout,
    clearInterval,
    requestAnimationFrame: (draw: Call) => startTimer(() => draw(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    readLater: () => app.memory.later,
  });
  // The app's own `Date`, so that only the app's time is later.
  runInContext(
    `const Clock = Date;
    globalThis.Date = class extends Clock {
      constructor(...parts) {
        super(...(parts.length > 0 ? parts : [Clock.now() + readLater()]));
      }
      static now() {
        return Clock.now() + readLater();
      }
    };`,
    phone,
  );
  return {
    'NativePerformanceCxx.now': () => performance.now(),
    'NativeMicrotasksCxx.queueMicrotask': (work: Call) => queueMicrotask(app.guarded(work)),
    'NativeIdleCallbacksCxx.requestIdleCallback': (work: Call) =>
      startTimer(work, 5, { didTimeout: false, timeRemaining: () => 50 }),
    'NativeIdleCallbacksCxx.cancelIdleCallback': clearTimeout,
  };
}
