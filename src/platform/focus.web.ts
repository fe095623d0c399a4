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

/** Names a dialog after its title: those of react-native-web's `Modal` have no name. */
function nameDialog(dialog: HTMLElement) {
  const title = dialog.querySelector('[role=heading]') ?? dialog.querySelector('[aria-label]');
  dialog.ariaLabel ??= title?.ariaLabel ?? title?.textContent ?? null;
}

export function keepFocusInFront() {
  const lastFocus = new WeakMap<Element, HTMLElement>();
  document.addEventListener('focusin', ({ target }) => {
    const element = target as HTMLElement;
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
    for (const { type, target, addedNodes } of changes)
      for (const node of type === 'attributes' ? [target] : addedNodes) {
        if (!(node instanceof HTMLElement)) continue;
        if (node.role === 'dialog') nameDialog(node);
        if (node.inert || node.matches(CARD)) follow(node); // a visible page no longer has the attribute
        if (type === 'childList') node.querySelectorAll<HTMLElement>(CARD).forEach(follow);
      }
  }).observe(document, { subtree: true, childList: true, attributeFilter: ['aria-hidden', 'role'] });
}

export const keepsFocus = { onMouseDown: (event: MouseEvent) => event.preventDefault() };

export const moveReaderTo = (view: HTMLElement | null) => view?.focus();

export function watchFocus() {
  const before = document.activeElement;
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
