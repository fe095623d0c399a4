import type { extra } from '../../../app.config';
import type { Linked } from './linked';

/** The app's settings. They come with native code, not with the bundle: so each walk can have its own. */
export type Settings = Partial<typeof extra>;

/** A function of the app, or one that native code offers it. */
export type Call = (...args: any[]) => unknown;
/** What native modules answer, by `Module.member`. A member without an entry gives the emptiest value of its type. */
export type Answers = Record<string, unknown>;

/** What outlasts the app. */
export const newMemory = () => ({
  stored: new Map<string, string>(),
  secrets: new Map<string, string>(),
  reminders: new Map<string, any>(),
  /** How many milliseconds later than here it is on the phone. */
  later: 0,
  isOffline: false,
  /** An iPhone has restarted, and nobody has unlocked it since. */
  isLocked: false,
  /** The notification whose press has started the app. */
  pressed: null as object | null,
});

/** The running app, as all parts of its phone know it. */
export class RunningApp {
  constructor(
    readonly linked: Linked,
    /** The host name of its community on the local server. */
    readonly host: string,
    readonly port: string,
    readonly settings: Settings,
    readonly memory: ReturnType<typeof newMemory>,
  ) {}

  readonly faults = new Set<string>();
  /** Where the walk is: faults name it. */
  place = 'at the start';
  /** How many requests and animations are on their way. */
  busy = 0;
  isOver = false;
  /** Android stops the timers of an app in the background. */
  isStopped = false;
  private readonly timers = new Set<NodeJS.Timeout>();
  /** What the app has asked of native code without finding it, or an answer, here. The last one last. */
  readonly unanswered = new Set<string>();

  readonly leaveUnanswered = (name: string) => {
    this.unanswered.delete(name);
    this.unanswered.add(name);
  };

  /** Tells the app's scripts what happens on the phone. They set this function when they start. */
  emit: (event: string, details: object) => void = () => {};

  readonly tell = (fault: string) => void this.faults.add(`${this.place}: ${fault.split('\n').slice(0, 8).join('\n')}`);

  /** The app's function, for a later call from outside: what it throws is a fault. */
  readonly guarded =
    (work: Call): Call =>
    (...args) => {
      try {
        if (!this.isOver) work(...args);
      } catch (error: any) {
        this.tell(error.stack);
      }
    };

  /** `setTimeout` or `setInterval`, but it ends with the app. */
  readonly timer =
    (start: (work: Call, ms?: number, ...args: unknown[]) => NodeJS.Timeout) =>
    (work: Call, ms?: number, ...args: unknown[]) => {
      const timer = start(this.guarded(work), ms, ...args);
      this.timers.add(timer);
      return timer;
    };

  readonly soon = (work: () => void, ms = 5) => void this.timer(setTimeout)(work, ms);

  end() {
    this.isOver = true;
    this.timers.forEach(clearTimeout);
  }
}
