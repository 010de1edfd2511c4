// What is drawn, as the phone's renderer would be told: a tree of views that can be read, pressed and filled in.
import type { Engine } from './engine.ts';

type Props = Record<string, unknown>;

/** What the toolkit knows of a component, or of a view. */
interface Place {
  return: Place | null;
  child: Place | null;
  sibling: Place | null;
  memoizedProps?: Props;
  stateNode?: { canonical?: object; current?: Place };
}

export interface View {
  tag: number;
  name: string;
  props: Props;
  handle: Place;
  children: readonly View[];
}

const PHONE = { width: 390, height: 844 };
const INSETS = { top: 24, bottom: 16, left: 0, right: 0 };
/** Nothing is really laid out: a text has a line's height, anything else the room of a screen's middle. */
export const sizeOf = ({ name, children }: View) => ({
  width: PHONE.width,
  height: name === 'RCTText' || children.some((child) => child.name === 'RCTText') ? 24 : 700,
});

const isText = ({ name }: View) => name === 'RCTText' || name === 'RCTVirtualText';

export const textOf = ({ props, children }: View): string =>
  typeof props.text === 'string' && !children.length ? props.text : children.map(textOf).join('');

export const startScreen = ({ scope, own, call, isRunning }: Engine) => {
  const roots = new Map<number, readonly View[]>();
  const laidOut = new Set<number>();
  const watchers = new Set<() => void>();
  /** The field that the phone's keyboard types into. */
  let typedInto: View | undefined;
  let sendEvent: (handle: Place, event: string, details: unknown) => void;

  const views = function* (within: Iterable<View> = [...roots.values()].flat()): Generator<View> {
    for (const view of within) {
      yield view;
      yield* views(view.children);
    }
  };

  const send = (view: View, event: string, details: object = {}) =>
    call(sendEvent, view.handle, event, own({ target: view.tag, ...details }));

  /** The view's own properties and those of the components around it, nearest first, as they are now. */
  const propsAround = ({ handle }: View): Props[] => {
    let top = handle;
    while (top.return) top = top.return;
    const search = (place: Place | null | undefined): Place[] | undefined => {
      for (let one = place; one; one = one.sibling) {
        const isIt = one.stateNode?.canonical && one.stateNode.canonical === handle.stateNode?.canonical;
        const found = isIt ? [] : search(one.child);
        if (found) return [...found, one];
      }
      return undefined;
    };
    return (search(top.stateNode?.current) ?? []).map(({ memoizedProps }) => memoizedProps ?? {});
  };

  /** Tells the nearest component that listens what native code has found out. Answers whether there is one. */
  const tell = (view: View, event: string, ...values: unknown[]) => {
    for (const { [event]: listener } of propsAround(view)) {
      if (typeof listener !== 'function') continue;
      call(() => listener(...values.map(own)));
      return true;
    }
    return false;
  };

  /** What a press on the view reaches, unless that takes no presses now. */
  const pressedBy = (view: View) => {
    for (const { onClick, onPress = onClick, disabled, accessibilityState } of propsAround(view)) {
      if (typeof onPress !== 'function') continue;
      const isOff = disabled ?? (accessibilityState as { disabled?: boolean })?.disabled;
      return isOff ? undefined : () => call(() => onPress(own({ nativeEvent: {} })));
    }
    return undefined;
  };

  const layOut = () => {
    for (const view of [...views()].filter(({ tag }) => !laidOut.has(tag))) {
      laidOut.add(view.tag);
      if (view.name === 'RNCSafeAreaProvider') {
        send(view, 'topInsetsChange', { insets: INSETS, frame: { x: 0, y: 0, ...PHONE } });
      }
      if (view.name.endsWith('ExpoCamera')) tell(view, 'onCameraReady');
      if (view.props.onLayout) send(view, 'topLayout', { layout: { x: 0, y: 0, ...sizeOf(view) } });
    }
  };

  let isNew = false;
  const changed = () => {
    if (isNew) return;
    isNew = true;
    setImmediate(() => {
      isNew = false;
      if (!isRunning()) return;
      layOut();
      for (const look of watchers) look();
    });
  };

  const copy = (view: View, props: Props = {}, children = view.children): View => ({
    ...view,
    props: { ...view.props, ...props },
    children,
  });

  scope.nativeFabricUIManager = {
    createNode: (tag: number, name: string, _root: number, props: Props, handle: Place): View => ({
      tag,
      name,
      props: { ...props },
      handle,
      children: [],
    }),
    cloneNode: (view: View) => copy(view),
    cloneNodeWithNewChildren: (view: View, children: View[] = []) => copy(view, {}, children),
    cloneNodeWithNewProps: (view: View, props: Props) => copy(view, props),
    cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => copy(view, props, []),
    createChildSet: () => [],
    appendChild: (parent: View, child: View) => {
      (parent.children as View[]).push(child);
      return parent;
    },
    appendChildToSet: (set: View[], child: View) => set.push(child),
    completeRoot: (root: number, children: View[]) => {
      roots.set(root, [...children]);
      changed();
    },
    registerEventHandler: (handler: typeof sendEvent) => {
      sendEvent = handler;
    },
    compareDocumentPosition: () => 0,
    findNodeAtPoint: () => undefined,
    findShadowNodeByTag_DEPRECATED: () => null,
    configureNextLayoutAnimation: () => undefined,
    sendAccessibilityEvent: () => undefined,
    setIsJSResponder: () => undefined,
    setNativeProps: () => undefined,
    dispatchCommand: (_view: View, command: string) => {
      if (command === 'blur') typedInto = undefined;
      changed();
    },
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };

  /** The last one: the screen on top is drawn last. */
  const find = (test: (view: View) => boolean) => [...views()].findLast(test);

  return {
    roots: () => [...roots.values()].flat(),
    find,
    findText: (text: string | RegExp) =>
      find(
        (view) =>
          isText(view) && (typeof text === 'string' ? textOf(view) === text : text.test(textOf(view))),
      ),
    texts: () => [...views()].filter(({ name }) => name === 'RCTText').map(textOf),
    send,
    typeInto: (field: View) => {
      typedInto = field;
      send(field, 'topFocus');
    },
    hasKeyboard: () => !!typedInto,
    changed,
    /** Calls `look` whenever something was drawn anew, or happened. Answers how to stop. */
    watch: (look: () => void) => {
      watchers.add(look);
      return () => watchers.delete(look);
    },
    propsAround,
    tell,
    pressedBy,
  };
};
