import type { View } from 'react-native';
import { greet, nameWindow, watchFocus } from '@/platform/focus';

type Heading = {
  /** The key of its route. */
  screen: string;
  text: string;
  /** 1 for the titles of bars. */
  level: number;
  /** Undefined once it has gone. */
  view?: View;
};
type Route = { key: string; params?: object };

const SETTLE_MS = 100; // a bar gets its title only after the page below has been drawn

let headings: readonly Heading[] = [];
/** The heading that names each place. A place is a route with its ids: another topic may open on the same route. */
const names = new Map<string, Heading>();
let here = { screen: '', place: '', isFocusFree: watchFocus() };
/** What the headings say, here and on the screen before. */
let said: string[] = [];
let saidBefore: string[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;
let isTabPressed = false;

/**
 * Names the new screen after its first heading, and moves the screen reader there. All pages of an exercise begin with
 * the same title, so a heading that the last screen had too comes second.
 */
function nameScreen() {
  const own = headings.filter(({ screen }) => screen === here.screen).sort((one, other) => one.level - other.level);
  said = own.map(({ text }) => text);
  const heading = own.find(({ text }) => !saidBefore.includes(text)) ?? own[0];
  const name = names.get(here.place);
  if (!heading || (name && headings.includes(name))) return;
  names.set(here.place, heading);
  nameWindow(heading.text);
  greet(heading.view!, here.isFocusFree());
}

const nameSoon = () => {
  clearTimeout(timer);
  timer = setTimeout(nameScreen, SETTLE_MS);
};

export function addHeading(heading: Heading) {
  headings = [...headings, heading];
  if (heading.screen === here.screen) nameSoon();
  return () => {
    headings = headings.filter((other) => other !== heading);
    heading.view = undefined; // `names` may still hold the heading
  };
}

/** Called before a tab bar changes the tab: the focus stays at the bar, so that members can go through the tabs. */
export const stayAtTabBar = () => {
  isTabPressed = true;
};

/** Called when another screen may have come to the front. */
export function arriveAt({ key, params }: Route) {
  const ids = Object.values(params ?? {}).filter((value) => typeof value === 'string');
  const place = [key, ...ids].join(' ');
  if (place === here.place) return;
  here = { screen: key, place, isFocusFree: isTabPressed ? () => false : watchFocus() };
  isTabPressed = false;
  saidBefore = said;
  nameWindow(names.get(place)?.text);
  nameSoon();
}
