// The cards of a stack are the only elements with an inline `visibility`, and tabs are hidden by `aria-hidden` in a
// layer.
const CARD = '[style*="visibility"], [style*="z-index"] > [aria-hidden]';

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
    if (!isCovered && !isAtTabBar) lastFocus.get(card)?.focus({ preventScroll: true });
  };
  new MutationObserver((changes) => {
    for (const { type, target, addedNodes } of changes)
      for (const node of type === 'attributes' ? [target] : addedNodes) {
        if (!(node instanceof HTMLElement)) continue;
        if (node.inert || node.matches(CARD)) follow(node); // a visible page no longer has the attribute
        if (type === 'childList') node.querySelectorAll<HTMLElement>(CARD).forEach(follow);
      }
  }).observe(document, { subtree: true, childList: true, attributeFilter: ['aria-hidden'] });
}

export const keepsFocus = { onMouseDown: (event: MouseEvent) => event.preventDefault() };

export const moveReaderTo = (view: HTMLElement | null) => view?.focus();

export function enter(view: HTMLElement, onEscape: () => void) {
  const listener = ({ key }: KeyboardEvent) => key === 'Escape' && onEscape();
  document.addEventListener('keydown', listener);
  view.focus({ preventScroll: true }); // scrolling would disturb its opening animation
  return () => document.removeEventListener('keydown', listener);
}
