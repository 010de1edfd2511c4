// Expo's native modules and our own. Each call is held against what the module's native code takes.
import { randomFillSync, randomUUID } from 'node:crypto';
import appConfig from '../app.config.ts';
import type { Phone } from './native-modules.ts';
import { expoModules, faultOf, type Methods } from './signatures.ts';

/** What Expo's modules and their objects are made of, in the engine's own words. */
const FOUNDATION = `(() => {
  class EventEmitter {
    #listeners = new Map();
    addListener(event, listener) {
      this.#listeners.set(event, [...(this.#listeners.get(event) ?? []), listener]);
      return { remove: () => this.removeListener(event, listener) };
    }
    removeListener(event, listener) {
      this.#listeners.set(event, (this.#listeners.get(event) ?? []).filter((one) => one !== listener));
    }
    removeAllListeners(event) { this.#listeners.delete(event); }
    listenerCount(event) { return this.#listeners.get(event)?.length ?? 0; }
    emit(event, ...values) { for (const listener of this.#listeners.get(event) ?? []) listener(...values); }
  }
  class NativeModule extends EventEmitter {}
  class SharedObject extends EventEmitter { release() {} }
  class SharedRef extends SharedObject {}
  return { EventEmitter, NativeModule, SharedObject, SharedRef };
})()`;

interface Emitter {
  emit: (event: string, ...values: unknown[]) => void;
}
type EmitterClass = new () => Emitter;

const GRANTED = { status: 'granted', granted: true, canAskAgain: true, expires: 'never' };
const PICTURE = { width: 4000, height: 3000 };

const manifestOf = ({ isCloudOn = false }: Phone) => ({
  ...appConfig,
  extra: { settings: { ...appConfig.extra?.settings, HAS_CLOUD_SERVICES: String(isCloudOn) } },
});

const DEVICE = {
  osVersion: '14',
  osBuildId: 'UQ1A',
  modelName: 'Phone',
  manufacturer: 'Maker',
  isDevice: true,
  deviceType: 1,
};

/** The network: requests go to the local back end, and nowhere else. */
const networkOf = ({ fetch, own, bytes, call }: Phone, SharedObject: EmitterClass) => {
  class NativeResponse extends SharedObject {
    response?: Response;
    get _rawHeaders() {
      return own([...(this.response?.headers ?? [])]);
    }
    get status() {
      return this.response?.status ?? -1;
    }
    get statusText() {
      return this.response?.statusText ?? '';
    }
    get url() {
      return this.response?.url ?? '';
    }
    get redirected() {
      return this.response?.redirected ?? false;
    }
    async startStreaming() {
      for await (const part of this.response?.body ?? [])
        call(() => this.emit('didReceiveResponseData', bytes(part)));
      call(() => this.emit('didComplete'));
      return null;
    }
    cancelStreaming() {
      this.response?.body?.cancel().catch(() => undefined);
    }
    async arrayBuffer() {
      return bytes(new Uint8Array(await this.response!.arrayBuffer())).buffer;
    }
    text() {
      return this.response!.text();
    }
  }
  class NativeRequest extends SharedObject {
    #isCancelled = Promise.withResolvers<never>();
    response: NativeResponse;
    constructor(response: NativeResponse) {
      super();
      this.response = response;
      this.#isCancelled.promise.catch(() => undefined);
    }
    async start(url: string, { method, headers }: RequestInit, body: Uint8Array<ArrayBuffer> | null) {
      const request = new Request(url, {
        method,
        headers: Array.from(headers as [string, string][], ([name, value]) => [name, value]),
        body: body && Buffer.from(body),
      });
      this.response.response = await Promise.race([fetch(request), this.#isCancelled.promise]);
    }
    cancel() {
      this.#isCancelled.reject(new Error('The request was cancelled.'));
    }
  }
  return { NativeRequest, NativeResponse };
};

/** Files that the app writes are only remembered by name. */
const filesOf = ({ sight }: Phone, SharedObject: EmitterClass) => {
  const addressOf = (parts: ({ uri: string } | string)[]) =>
    parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
  class Entry extends SharedObject {
    uri: string;
    exists = true;
    constructor(...parts: ({ uri: string } | string)[]) {
      super();
      this.uri = addressOf(parts);
    }
    validatePath() {}
  }
  class File extends Entry {
    base64() {
      return sight.photo;
    }
    write() {}
    delete() {}
  }
  return {
    FileSystemFile: File,
    FileSystemDirectory: Entry,
    cacheDirectory: 'file:///cache',
    documentDirectory: 'file:///files',
    bundleDirectory: 'file:///bundle',
    appleSharedContainers: {},
  };
};

const picturesOf = (SharedObject: EmitterClass) => {
  class Image extends SharedObject {
    width = PICTURE.width;
    height = PICTURE.height;
    saveAsync() {
      return { uri: `file:///cache/${randomUUID()}.jpg`, ...PICTURE };
    }
  }
  class Context extends SharedObject {
    crop() {
      return this;
    }
    resize() {
      return this;
    }
    renderAsync() {
      return new Image();
    }
  }
  return { Context, Image, manipulate: () => new Context() };
};

/** What the phone tells of a press on a notification. */
export const pressed = (content: unknown, identifier: unknown = '1') => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification: { date: Date.now(), request: { identifier, content, trigger: null } },
});

const createFakes = (
  phone: Phone,
  { SharedObject }: { SharedObject: EmitterClass },
): Record<string, Record<string, unknown>> => {
  const { secrets, bytes, notification } = phone;
  return {
    ExpoApplication: {
      applicationName: 'Mavelo',
      applicationId: 'vn.tamberlow.app',
      nativeApplicationVersion: '1.0.0',
      nativeBuildVersion: '1',
      androidId: 'phone',
      getIosIdForVendorAsync: () => 'phone',
    },
    ExpoAsset: { downloadAsync: (address: string) => address },
    ExpoCamera: { takePicture: () => ({ uri: 'file:///cache/taken.jpg', ...PICTURE }) },
    ExpoContacts: {
      getContactsAsync: () => ({
        data: [{ id: '1', name: 'Thu Hà', phoneNumbers: [{ number: '0901234504' }] }],
        hasNextPage: false,
      }),
    },
    ExpoCrypto: {
      getRandomBytes: (count: number) => bytes(randomFillSync(new Uint8Array(count))),
      getRandomValues: (values: Uint8Array) => void values.set(randomFillSync(new Uint8Array(values.length))),
      randomUUID,
    },
    ExpoCryptoAES: {
      EncryptionKey: class extends SharedObject {},
      SealedData: class extends SharedObject {},
    },
    ExpoDevice: DEVICE,
    ExpoFetchModule: networkOf(phone, SharedObject),
    ExpoFontLoader: { getLoadedFonts: () => [], customNativeFonts: [] },
    ExpoImageManipulator: picturesOf(SharedObject),
    ExpoLocalAuthentication: {
      hasHardwareAsync: () => true,
      isEnrolledAsync: () => true,
      supportedAuthenticationTypesAsync: () => [1],
      authenticateAsync: () => ({ success: true }),
    },
    ExpoLocation: {
      getCurrentPositionAsync: () => ({
        coords: { latitude: 10.78, longitude: 106.7, accuracy: 10 },
        timestamp: Date.now(),
      }),
    },
    ExpoMediaLibrary: { MediaType: { photo: 'photo' }, SortBy: { creationTime: 'creationTime' } },
    ExpoNotificationsEmitter: {
      getLastNotificationResponse: () => notification && pressed({ data: notification }),
    },
    ExpoSecureStore: {
      WHEN_UNLOCKED_THIS_DEVICE_ONLY: 6,
      getValueWithKeyAsync: (key: string) => secrets.get(key) ?? null,
      setValueWithKeyAsync: (secret: string, key: string) => void secrets.set(key, secret),
      deleteValueWithKeyAsync: (key: string) => void secrets.delete(key),
    },
    ExponentConstants: {
      manifest: manifestOf(phone),
      executionEnvironment: 'bare',
      statusBarHeight: 24,
    },
    FileSystem: filesOf(phone, SharedObject),
  };
};

export const addExpoModules = (phone: Phone) => {
  const { scope, evaluate, own, answer, system, record, report } = phone;
  const foundation =
    evaluate<Record<'EventEmitter' | 'NativeModule' | 'SharedObject', EmitterClass>>(FOUNDATION);
  const fakes = createFakes(phone, foundation);

  /** A value that the engine can't copy stays what it is. */
  const hand = (value: unknown) =>
    value instanceof foundation.EventEmitter || ArrayBuffer.isView(value) ? value : own(value);

  const methodOf = (module: string, methods: Methods, name: string, work?: unknown) => {
    const isAsync = methods.get(name)?.some((signature) => signature.isAsync);
    const unknown = /ermissions?(Async)?$/.test(name) ? GRANTED : null;
    return function (this: unknown, ...given: unknown[]) {
      const fault = faultOf(methods, name, given.length);
      if (fault) report(new Error(`${module}.${name} ${fault}`));
      record(`${module}.${name}`, given);
      const result = typeof work === 'function' ? work.apply(this, given) : unknown;
      return isAsync ? answer(Promise.resolve(result).then(hand)) : hand(result);
    };
  };

  /** A module's value, or a class, whose methods are watched like the module's own. */
  const valueOf = (module: string, methods: Methods, value: unknown) => {
    if (typeof value !== 'function') return own(value);
    // A function that only the other system has.
    if (!value.prototype) return undefined;
    const { constructor: _, ...members } = Object.getOwnPropertyDescriptors(value.prototype);
    for (const [name, { value: work }] of Object.entries(members)) {
      if (work) value.prototype[name] = methodOf(module, methods, name, work);
    }
    return value;
  };

  const create = (module: string, methods: Methods) => {
    const fake = fakes[module] ?? {};
    const functions = Object.fromEntries(
      [...methods.keys()].map((name) => [name, methodOf(module, methods, name, fake[name])]),
    );
    const values = Object.entries(fake)
      .filter(([name]) => !methods.has(name))
      .map(([name, value]) => [name, valueOf(module, methods, value)]);
    return Object.assign(new foundation.NativeModule(), functions, Object.fromEntries(values), {
      // What a module's view can do belongs to the module here.
      ViewPrototypes: { [module]: functions },
    });
  };

  const modules: Record<string, Emitter> = {};
  for (const [name, methods] of expoModules(system)) {
    let module: Emitter | undefined;
    Object.defineProperty(modules, name, { enumerable: true, get: () => (module ??= create(name, methods)) });
  }
  scope.expo = {
    ...foundation,
    modules,
    uuidv4: randomUUID,
    getViewConfig: () => own({ validAttributes: {}, directEventTypes: {} }),
    expoModulesCoreVersion: { version: '58.0.0', major: 58, minor: 0, patch: 0 },
    cacheDir: 'file:///cache/',
    documentsDir: 'file:///files/',
  };

  /** A module tells of something. */
  return (module: string, event: string, details: unknown) =>
    phone.call(() => modules[module]?.emit(event, own(details)));
};
