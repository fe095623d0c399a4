import type { Answers, Call, RunningApp } from './running';

/** A native view, as React Native has made it. */
export type Node = { tag: number; view: string; props: any; fiber: any; children: Node[] };

export const walk = (nodes: Node[]): Node[] => nodes.flatMap((node) => [node, ...walk(node.children)]);

export const size = { width: 390, height: 844, scale: 3, fontScale: 1 };
export const safeArea = { insets: { top: 47, bottom: 34, left: 0, right: 0 }, frame: { x: 0, y: 0, ...size } };
export const keyboard = { screenX: 0, screenY: 500, width: size.width, height: size.height - 500 };
const BAR_HEIGHT = 100;

/** There is no layout: what scrolls or holds fields fills the room below a bar, and all else is as high as a bar. */
export function frameOf(node: Node) {
  const isPage = walk([node]).some(({ view }) => /ScrollView|TextInput/.test(view));
  return { x: 0, y: 0, width: size.width, height: isPage ? size.height - BAR_HEIGHT : BAR_HEIGHT };
}
const rectOf = (node: Node) => Object.values(frameOf(node));

/** How large things are, how they move, and the keyboard that covers them. */
export function imitateScreen(app: RunningApp) {
  /** Four times as fast as on phones. */
  const animate: Call = (_animation, _node, { frames = [], toValue: value = 0 }, end) => {
    app.busy++;
    app.soon(() => {
      app.busy--;
      end?.({ finished: true, value, offset: 0 });
    }, frames.length * 4);
  };
  const answers: Answers = {
    'DeviceInfo.getConstants': () => ({ Dimensions: { window: size, screen: size } }),
    'NativeAnimatedModule.startAnimatingNode': animate,
    'NativeAnimatedTurboModule.startAnimatingNode': animate,
    'NativeDOMCxx.measure': (node: Node, answer: Call) => answer(...rectOf(node), 0, 0),
    'NativeDOMCxx.measureInWindow': (node: Node, answer: Call) => answer(...rectOf(node)),
    'NativeDOMCxx.measureLayout': (node: Node, _: Node, __: Call, answer: Call) => answer(...rectOf(node)),
    'NativeDOMCxx.getBoundingClientRect': rectOf,
    'NativeDOMCxx.getOffset': (node: Node) => [null, size.height - frameOf(node).height, 0], // ends with the screen
  };
  const raiseKeyboard = (isUp: boolean) => {
    const when = app.linked.platform === 'ios' ? 'Will' : 'Did'; // by which the app's forms go
    const endCoordinates = isUp ? keyboard : { ...keyboard, screenY: size.height, height: 0 };
    app.emit(`keyboard${when}${isUp ? 'Show' : 'Hide'}`, { duration: 0, easing: 'keyboard', endCoordinates });
  };
  return { answers, raiseKeyboard };
}
