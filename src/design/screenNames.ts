import type { RefObject } from 'react';
import type { View } from 'react-native';
import { greet, nameWindow, watchFocus } from '@/platform/focus';

type Heading = {
  /** The key of its route. */
  screen: string;
  text: string;
  level: number;
  /** React Native replaces a text's view when links or marked words come into it, or go. */
  view: RefObject<View | null>;
};
type Route = { key: string; params?: object };

const SETTLE_MS = 100; // a bar gets its title only after the page below has been drawn

let headings: readonly Heading[] = [];
/** What each place is called. A place is a route with its ids: another topic may open on the same route. */
const names = new Map<string, string>();
let here = { screen: '', place: '', isFocusFree: watchFocus() };
let timer: ReturnType<typeof setTimeout> | undefined;
let isTabPressed = false;
let covers = 0;

/**
 * Names the screen after its first heading. The screen reader is moved there once: a second move would cut off what it
 * says by then.
 */
function nameScreen() {
  if (covers > 0) return;
  const own = headings.filter(({ screen }) => screen === here.screen).sort((one, other) => one.level - other.level);
  const name = names.get(here.place);
  const heading = own.find(({ text }) => text === name) ?? own[0];
  if (!heading?.view.current) return;
  names.set(here.place, heading.text);
  nameWindow(heading.text);
  greet(heading.view.current, name === undefined && here.isFocusFree());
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
  };
}

/** Called when something covers the screen, which has a name only when that has gone. Returns what to call then. */
export function cover() {
  covers++;
  return () => {
    covers--;
    nameSoon();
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
  nameWindow(names.get(place));
  nameSoon();
}
