import type { ReactNode } from 'react';
import { DOUBLE_TAP_MS, DOUBLE_TAP_REACH as REACH } from '@/base/doubleTap';

/** Lies over the place of the last tap: in browsers a button gets its clicks unless something covers it. */
const patch = document.createElement('div');
patch.style.cssText = `position: fixed; z-index: 10000; width: ${2 * REACH}px; height: ${2 * REACH}px`; // modals have 9999
patch.onmousedown = (event) => event.preventDefault(); // leaves the focus where it is
patch.onclick = catchSecondTap; // a third one may follow

let last: PointerEvent | undefined;
let timer: ReturnType<typeof setTimeout>;
document.addEventListener('pointerup', (event) => void (last = event), true);

export function catchSecondTap() {
  if (!last) return;
  patch.style.left = `${last.clientX - REACH}px`;
  patch.style.top = `${last.clientY - REACH}px`;
  document.body.append(patch);
  clearTimeout(timer);
  timer = setTimeout(() => patch.remove(), DOUBLE_TAP_MS);
}

export const DoubleTapCatcher = ({ children }: { children: ReactNode }) => children;
