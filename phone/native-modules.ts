// React Native's own native modules and those of its libraries. Each call is held against what the library takes.
import type { Engine } from './engine.ts';
import { sizeOf, textOf, type View } from './screen.ts';
import { faultOf, methodsOf, type System } from './signatures.ts';

type Call = (...values: never[]) => unknown;
type Module = Record<string, unknown>;

/** What a native module was asked: "module.method", and with which values. */
export interface NativeCall {
  name: string;
  values: unknown[];
}

export interface Phone extends Engine {
  system: System;
  /** What the app keeps on the phone, by key. It outlives the app. */
  storage: Map<string, string>;
  secrets: Map<string, string>;
  /** What stands before the camera, in Base64. Every file that is read is a photo of it. */
  sight: { photo: string };
  /** Whether the cloud's own services are built in: they are faked, and know nothing. */
  isCloudOn?: boolean;
  /** The link that started the app. */
  link?: string;
  notification?: Record<string, string>;
  record: (name: string, values: unknown[]) => void;
  report: (fault: unknown) => void;
  fetch: (request: Request) => Response | Promise<Response>;
}

/** Modules that only one system has. */
const ONLY = {
  android:
    /^(AccessibilityInfo|DeviceEventManager|DialogManagerAndroid|HeadlessJsTaskSupport|IntentAndroid|PermissionsAndroid|ToastAndroid)$/,
  ios: /^(AccessibilityManager|ActionSheetManager|AlertManager|KeyboardObserver|LinkingManager|PushNotificationManager|SettingsManager)$/,
};
/** Switched off by the toolkit, which then does without. */
const OFF =
  /^(NativeIdleCallbacks|NativeIntersectionObserver|NativeMutationObserver|NativeViewTransition)Cxx$/;

/** Where the picture of a view is put. */
export const CAPTURED = 'file:///cache/captured.png';

/** What the customer chooses in Android's dialog for dates. */
export const CHOSEN_DAY = new Date(2030, 4, 17).getTime();

/** Asked all the time, for what moves. */
const DRAWING = /Cxx$|^(NativeAnimated|RNGestureHandler)/;

const SCREEN = { width: 390, height: 844, scale: 3, fontScale: 1, densityDpi: 480 };
const toolkit = { major: 0, minor: 88, patch: 2, prerelease: null };

const CLOUD_PROJECT = {
  options: { apiKey: 'key', appId: '1:1:app:1', projectId: 'project', messagingSenderId: '1' },
  appConfig: { name: '[DEFAULT]', automaticDataCollectionEnabled: true },
};

const constantsOf = (system: System): Record<string, object> => ({
  AppState: { initialAppState: 'active' },
  BlobModule: { BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' },
  NativeRNFBTurboApp: { NATIVE_FIREBASE_APPS: [CLOUD_PROJECT], FIREBASE_RAW_JSON: '{}' },
  DeviceInfo: { Dimensions: { window: SCREEN, screen: SCREEN }, isEdgeToEdge: true },
  I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'vi_VN' },
  PlatformConstants:
    system === 'android'
      ? {
          Version: 34,
          Release: '14',
          Model: 'Phone',
          Brand: 'Brand',
          uiMode: 'normal',
          reactNativeVersion: toolkit,
        }
      : { osVersion: '18.0', systemName: 'iOS', interfaceIdiom: 'phone', reactNativeVersion: toolkit },
  RNFreshchatSdk: { FilterType: {}, NotificationImportance: {}, NotificationPriority: {} },
  SettingsManager: { settings: {} },
  SourceCode: { scriptURL: 'file:///app/index.bundle' },
  StatusBarManager: { HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 },
});

interface Animation {
  iterations?: number;
  toValue?: number;
}

const createFakes = ({
  own,
  call,
  report,
  storage,
  link,
}: Phone): Record<string, Record<string, Call | undefined>> => {
  const later = (tell: Call, ...values: unknown[]) =>
    void setImmediate(() => call(tell as (...all: unknown[]) => unknown, ...values.map(own)));
  const animated = {
    // An animation ends at once.
    startAnimatingNode: (_id: number, _node: number, { iterations, toValue = 0 }: Animation, end: Call) => {
      if (iterations !== -1) later(end, { finished: true, value: toValue });
    },
    getValue: (_node: number, tell: Call) => later(tell, 0),
    queueAndExecuteBatchedOperations: undefined,
  };
  const links = { getInitialURL: () => link, canOpenURL: () => true, openURL: () => true };
  return {
    AccessibilityInfo: Object.fromEntries(
      ['isReduceMotionEnabled', 'isTouchExplorationEnabled', 'isAccessibilityServiceEnabled'].map((name) => [
        name,
        (tell: Call) => later(tell, false),
      ]),
    ),
    AppState: { getCurrentAppState: (tell: Call) => later(tell, { app_state: 'active' }) },
    ExceptionsManager: { reportException: report },
    IntentAndroid: links,
    LinkingManager: links,
    NativeAnimatedModule: animated,
    NativeAnimatedTurboModule: animated,
    NativeDOMCxx: {
      getChildNodes: ({ children }: View) => children.map(({ handle }) => handle),
      getTextContent: textOf,
      getBoundingClientRect: (view: View) => [0, 0, ...measured(view)],
      getInnerSize: measured,
      measure: (view: View, tell: Call) => later(tell, 0, 0, ...measured(view), 0, 0),
      measureInWindow: (view: View, tell: Call) => later(tell, 0, 0, ...measured(view)),
      measureLayout: (view: View, _of: View, _failed: Call, tell: Call) =>
        later(tell, 0, 0, ...measured(view)),
    },
    NativeMicrotasksCxx: { queueMicrotask: (work: Call) => queueMicrotask(() => call(work)) },
    NativeRNFBTurboConfig: Object.fromEntries(
      ['ensureInitialized', 'fetchAndActivate', 'setConfigSettings'].map((name) => [
        name,
        () => ({ result: true, constants: { lastFetchTime: 1, lastFetchStatus: 'success', values: {} } }),
      ]),
    ),
    NativeRNFBTurboFirestoreCollection: {
      collectionGet: () => ({ source: 'get', changes: [], documents: [], metadata: [false, false] }),
    },
    NativeRNFBTurboFirestoreDocument: {
      documentGet: (_app: string, _database: string, path: string) => ({
        path,
        data: {},
        exists: true,
        metadata: [false, false],
      }),
    },
    NativeRNFBTurboMessaging: { getToken: () => 'address' },
    NativePerformanceCxx: { now: () => performance.now(), timeOrigin: () => performance.timeOrigin },
    RNCAsyncStorage: {
      multiGet: (keys: string[], tell: Call) =>
        later(
          tell,
          null,
          Array.from(keys, (key) => [key, storage.get(key) ?? null]),
        ),
      multiSet: (pairs: [string, string][], tell: Call) => {
        for (const [key, text] of pairs) storage.set(key, text);
        later(tell, null);
      },
      multiRemove: (keys: string[], tell: Call) => {
        for (const key of keys) storage.delete(key);
        later(tell, null);
      },
      getAllKeys: (tell: Call) => later(tell, null, [...storage.keys()]),
    },
    RNCDatePicker: { open: () => ({ action: 'dateSetAction', timestamp: CHOSEN_DAY, utcOffset: 0 }) },
    RNCNetInfo: {
      getCurrentState: () => ({ type: 'wifi', isConnected: true, isInternetReachable: true, details: {} }),
    },
    RNViewShot: { captureRef: () => CAPTURED },
    ReanimatedModule: { installTurboModule: () => true },
    WorkletsModule: { installTurboModule: () => true },
  };
};

const measured = (view: View) => Object.values(sizeOf(view));

/** What two libraries talk to without a module: their own code on the thread that draws. */
const drawingThread = (known: Module) =>
  new Proxy(known, {
    get: (_, name) =>
      name in known
        ? known[name as string]
        : (value: unknown) => (String(name).startsWith('create') ? { value } : undefined),
    has: () => true,
  });

type Shared = { value: unknown };

export const addNativeModules = (phone: Phone) => {
  const { scope, own, answer, system, record, report } = phone;
  const constants = constantsOf(system);
  const fakes = createFakes(phone);
  const modules = new Map<string, Module | null>();

  const create = (module: string): Module | null => {
    const methods = methodsOf(module, system);
    if (!methods || OFF.test(module) || ONLY[system === 'ios' ? 'android' : 'ios'].test(module)) return null;
    const fake = fakes[module] ?? {};
    const values = own(constants[module] ?? {});
    const methodNamed =
      (name: string) =>
      (...given: unknown[]) => {
        const fault = faultOf(methods, name, given.length);
        if (fault) report(new Error(`${module}.${name} ${fault}`));
        if (!DRAWING.test(module)) record(`${module}.${name}`, given);
        const result = fake[name]?.(...(given as never[]));
        if (methods.get(name)?.some(({ isAsync }) => isAsync)) return answer(own(result ?? null));
        // The tree's own handles can't be copied.
        return module === 'NativeDOMCxx' ? result : own(result);
      };
    const isThere = (name: string) => !(name in fake) || !!fake[name];
    const functions = [...methods.keys()].filter(isThere).map((name) => [name, methodNamed(name)]);
    return { ...Object.fromEntries(functions), ...values, getConstants: () => values };
  };
  const find = (module: string) => {
    if (!modules.has(module)) modules.set(module, create(module));
    return modules.get(module);
  };

  const callable = new Map<string, () => { emit: (event: string, details: unknown) => void }>();
  Object.assign(scope, {
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, module: never) => callable.set(name, module),
    RN$LegacyInterop_UIManager_getConstants: () => own({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () =>
      own({ Commands: {}, Constants: {}, NativeProps: {} }),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => own({}),
    __nativeComponentRegistry__hasComponent: () => true,
    __turboModuleProxy: find,
    nativeModuleProxy: new Proxy(
      {},
      { get: (_, name) => (typeof name === 'string' ? find(name) : undefined) },
    ),
    __RUNTIME_KIND: 1,
    __reanimatedModuleProxy: drawingThread({
      registerEventHandler: () => 1,
      getStaticFeatureFlag: () => false,
    }),
    __workletsModuleProxy: drawingThread({
      getStaticFeatureFlag: () => false,
      createSynchronizable: (value: unknown) => ({ value }),
      synchronizableGetDirty: (shared: Shared) => shared.value,
      synchronizableGetBlocking: (shared: Shared) => shared.value,
      synchronizableSetBlocking: (shared: Shared, value: unknown) => (shared.value = value),
    }),
  });

  /** Something happens on the phone. */
  return (event: string, details?: unknown) =>
    phone.call(() => callable.get('RCTDeviceEventEmitter')?.().emit(event, own(details)));
};
