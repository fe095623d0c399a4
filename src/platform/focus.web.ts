// The cards of a stack are the only elements with an inline `visibility`, and tabs are hidden by `aria-hidden` in a
// layer.
const CARD = '[style*="visibility"], [style*="z-index"] > [aria-hidden]';

/** A screen that comes back is drawn a few frames later, and takes no focus before. */
function giveBack(element: HTMLElement | undefined, before = document.activeElement, frames = 20) {
  const { activeElement: now, body } = document;
  if (!element?.isConnected || (now !== before && now !== body)) return; // the member has moved on
  element.focus({ preventScroll: true });
  if (document.activeElement !== element && frames) requestAnimationFrame(() => giveBack(element, before, frames - 1));
}

/** How soon after a page has vanished the next one arrives. */
const ARRIVAL_MS = 300;
/** What has got the focus since the last arrival. Nothing when the member has scrolled on, and reads elsewhere. */
let focused: HTMLElement | undefined;
const sight = new IntersectionObserver((changes) => {
  const { isIntersecting, target } = changes.at(-1)!;
  if (!isIntersecting && target.isConnected && target === focused) focused = undefined;
});

function isInView(element: Element) {
  const { top, bottom } = element.getBoundingClientRect();
  return bottom > 0 && top < innerHeight;
}

/**
 * Browsers drop the focus if its element vanishes. Unless another screen has come, which takes the focus to its title,
 * the next button in view gets it: in long lists, rows far away may come next in the page.
 */
function passOn({ target, nextSibling }: MutationRecord) {
  const vanished = focused;
  setTimeout(() => {
    if (focused !== vanished || document.activeElement !== document.body) return;
    const place = nextSibling?.isConnected ? nextSibling : target;
    const isNext = (button: Element) =>
      !button.closest('[inert]') &&
      isInView(button) &&
      (button === place || place.compareDocumentPosition(button) & Node.DOCUMENT_POSITION_FOLLOWING);
    [...document.querySelectorAll<HTMLElement>('[tabindex="0"]')].find(isNext)?.focus({ preventScroll: true });
  }, ARRIVAL_MS);
}

/** Names a dialog after its title: those of react-native-web's `Modal` have no name. */
function nameDialog(dialog: HTMLElement) {
  const title = dialog.querySelector('[role=heading]') ?? dialog.querySelector('[aria-label]');
  dialog.ariaLabel ??= title?.ariaLabel ?? title?.textContent ?? null;
}

export function keepFocusInFront() {
  const lastFocus = new WeakMap<Element, HTMLElement>();
  document.addEventListener('focusin', ({ target }) => {
    const element = target as HTMLElement;
    focused = element;
    sight.disconnect();
    sight.observe(element);
    for (let around = element.parentElement; around; around = around.parentElement) lastFocus.set(around, element);
  });

  const follow = (card: HTMLElement) => {
    const isCovered = card.ariaHidden === 'true';
    if (card.inert === isCovered) return;
    card.inert = isCovered;
    const isAtTabBar = document.activeElement?.matches('[role=tab]');
    if (!isCovered && !isAtTabBar) giveBack(lastFocus.get(card));
  };
  new MutationObserver((changes) => {
    for (const change of changes) {
      const { type, target, addedNodes, removedNodes } = change;
      if (focused && [...removedNodes].some((node) => node.contains(focused!))) passOn(change);
      for (const node of type === 'attributes' ? [target] : addedNodes) {
        if (!(node instanceof HTMLElement)) continue;
        if (node.role === 'dialog') nameDialog(node);
        if (node.inert || node.matches(CARD)) follow(node); // a visible page no longer has the attribute
        if (type === 'childList') node.querySelectorAll<HTMLElement>(CARD).forEach(follow);
      }
    }
  }).observe(document, { subtree: true, childList: true, attributeFilter: ['aria-hidden', 'role'] });
}

export const keepsFocus = { onMouseDown: (event: MouseEvent) => event.preventDefault() };

export const moveReaderTo = (view: HTMLElement | null) => view?.focus();

export function watchFocus() {
  const before = document.activeElement;
  focused = undefined;
  return () => {
    const now = document.activeElement!;
    return now === document.body || (now === before && !now.matches('input, textarea, [role=dialog]'));
  };
}

export function greet(heading: HTMLElement, isFree: boolean) {
  heading.ariaLevel = '1';
  if (!isFree) return;
  heading.tabIndex = -1;
  heading.style.outline = 'none';
  heading.focus({ preventScroll: true });
}

export function nameWindow(name?: string) {
  document.title = name && !name.startsWith('Joriva') ? `${name} – Joriva` : (name ?? 'Joriva');
}

export function enter(view: HTMLElement, onEscape: () => void) {
  const listener = ({ key }: KeyboardEvent) => key === 'Escape' && onEscape();
  document.addEventListener('keydown', listener);
  view.focus({ preventScroll: true }); // scrolling would disturb its opening animation
  return () => document.removeEventListener('keydown', listener);
}
