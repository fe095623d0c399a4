import type { Answers, Call, RunningApp } from './running';
import { frameOf, safeArea, type Node } from './screen';
import { fontOf } from './typefaces';

const MOST_DRAWS = 500;

// The styles that reach native code as texts, but only browsers know.
const ofBrowsers = /\d(vh|vw|px|r?em)\b|\b(calc|var)\(|^(fixed|sticky|inherit|initial|unset|(fit|max|min)-content)$/;

const clone = (node: Node, children: Node[], props?: object) => ({
  ...node,
  children,
  props: { ...node.props, ...props },
});

/**
 * What React Native draws with: it builds trees of native views and hands each over when it is whole. Views, styles and
 * typefaces that a phone wouldn't know are faults.
 */
export function imitateViews(app: RunningApp, raiseKeyboard: (isUp: boolean) => void) {
  const { linked, tell, soon } = app;
  const { views, expo, manifest } = linked;
  let tree: Node[] = [];
  const readerAt: Node[] = [];
  let dispatch: (fiber: unknown, event: string, details: object) => void;
  const sized = new WeakMap<object, number>();
  let isDark = linked.platform === 'android'; // iOS goes by the app's settings
  let drawnAt = 0;
  /** How often the app has drawn while nothing else got its turn. */
  let draws = 0;

  /** `font`: what the texts around have set. */
  function look(nodes: Node[], parent?: Node, font: object = {}) {
    for (const node of nodes) {
      const { view, props, fiber } = node;
      const own = Object.entries<string>(props).filter(
        ([name, value]) => /^font[FWS]\w+(y|t|yle)$/.test(name) && value,
      );
      const { fontFamily, ...rest }: any = { ...font, ...Object.fromEntries(own) };
      if (view === 'RCTRawText' && !/Text/.test(parent?.view ?? '')) tell(`text outside of Text: ${props.text}`);
      if (view === 'RCTRawText' && fontFamily && !/^(System|sans-serif)/.test(fontFamily)) {
        const wanted = fontOf(linked, { fontFamily, ...rest });
        if (!manifest.ios.infoPlist.UIAppFonts.includes(`${wanted}.ttf`)) tell(`no typeface ${wanted}: ${props.text}`);
      }
      if (props.onLayout && sized.get(fiber) !== frameOf(node).height) {
        sized.set(fiber, frameOf(node).height);
        soon(() => dispatch(fiber, 'topLayout', { layout: frameOf(node) }));
      }
      // On iOS a closed modal stays in the tree until native code tells that it is gone.
      if (view === 'RCTModalHostView' && props.visible === false) soon(() => dispatch(fiber, 'topDismiss', {}));
      look(node.children, node, { fontFamily, ...rest });
    }
  }

  const renderer: Record<string, Call> = {
    createNode(tag: number, view: string, _: number, props: any, fiber: any): Node {
      if (!/^(RCT|Android)/.test(view) && !views.has(view) && !expo[view.split('_')[1]!])
        tell(`no native view ${view}`);
      if (isDark) tell("the system's own views follow the phone's dark mode");
      if (view === 'RNCSafeAreaProvider') soon(() => dispatch(fiber, 'topInsetsChange', safeArea));
      const styles = Object.entries(Object.assign({}, ...[fiber.pendingProps?.style].flat(Infinity)));
      for (const [name, value] of styles) {
        const given = props?.[name];
        if (name === 'visibility') continue; // React Navigation's, for browsers
        if ((value != null && given === undefined) || Number.isNaN(given) || ofBrowsers.test(given))
          tell(`no style for ${view}: ${name} ${String(value)}`);
      }
      if (view === 'AndroidTextInput')
        for (const sides of [/^padding(Horizontal|Left)?$/, /^padding(Vertical|Top)?$/])
          if (!Object.keys(props).some((name) => sides.test(name))) tell('Android adds its own padding to a field');
      return { tag, view, props: props ?? {}, fiber, children: [] };
    },
    cloneNode: (node: Node) => clone(node, node.children),
    cloneNodeWithNewChildren: (node: Node, children: Node[] = []) => clone(node, children),
    cloneNodeWithNewProps: (node: Node, props: object) => clone(node, node.children, props),
    cloneNodeWithNewChildrenAndProps: (node: Node, props: object) => clone(node, [], props),
    appendChild: (parent: Node, child: Node) => void parent.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (set: Node[], child: Node) => void set.push(child),
    completeRoot(_: number, set: Node[]) {
      if (draws++ === 0) setImmediate(() => (draws = 0));
      if (draws > MOST_DRAWS) {
        tell('draws without end');
        app.isOver = true;
      }
      tree = set;
      drawnAt = Date.now();
      look(set);
    },
    registerEventHandler: (handler: typeof dispatch) => void (dispatch = handler),
    sendAccessibilityEvent(node: Node, event: string) {
      if (event === 'focus') readerAt.push(node);
    },
    dispatchCommand({ fiber, props }: Node, command: string) {
      if (command !== 'blur') return;
      raiseKeyboard(false);
      const { text = '', mostRecentEventCount: count } = props;
      // iPhones put the last word right, and tell it, only now.
      if (linked.platform === 'ios' && text.endsWith('teh'))
        soon(() => dispatch(fiber, 'topChange', { text: text.replace(/teh$/, 'the'), eventCount: count + 1 }));
    },
  };
  const answers: Answers = {
    'Appearance.setColorScheme': (scheme: string) => void (isDark = scheme !== 'light'),
  };
  const idle = () => {};
  return {
    answers,
    renderer: new Proxy(renderer, { get: (own, name: string) => own[name] ?? idle }),
    nodes: () => tree,
    /** Where the app has moved the screen reader. */
    readerAt,
    /** Whether nothing has been drawn for so many milliseconds. */
    isStill: (ms: number) => Date.now() - drawnAt > ms,
    send: (node: Node, event: string, details: object) => dispatch(node.fiber, event, { target: node.tag, ...details }),
  };
}
