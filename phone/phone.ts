// A phone without a phone: the release bundle runs in Node, with native modules that are faked and the real back end.
import assert from 'node:assert/strict';
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import vm from 'node:vm';
import type { Backend } from '../backend/index.ts';
import { startEngine } from './engine.ts';
import { addExpoModules } from './expo-modules.ts';
import { findNameless } from './hearing.ts';
import { addNativeModules, type NativeCall, type Phone } from './native-modules.ts';
import { startScreen, type View } from './screen.ts';
import type { System } from './signatures.ts';

const root = join(import.meta.dirname, '..');

const scripts = new Map<System, vm.Script>();
const scriptFor = (system: System) => {
  const known = scripts.get(system);
  if (known) return known;
  const [file] = globSync(join(root, 'dist/phones/_expo/static/js', system, '*.js'));
  assert(file, `Build the bundle first: npm test -- phones`);
  const script = new vm.Script(readFileSync(file, 'utf8'), { filename: `${system}.js` });
  scripts.set(system, script);
  return script;
};

/** As long as anything takes on the busiest machine. */
const PATIENCE = 60_000;

const describe = (fault: unknown) => {
  const { message, stack } = (fault ?? {}) as { message?: string; stack?: unknown };
  if (Array.isArray(stack)) {
    const places = stack
      .slice(0, 12)
      .map((place) => `    at ${place.methodName} (${place.lineNumber}:${place.column})`);
    return [message, ...places].join('\n');
  }
  return typeof stack === 'string' ? stack : String(message ?? fault);
};

export interface PhoneOptions {
  system: System;
  backend: Backend;
  storage?: Map<string, string>;
  secrets?: Map<string, string>;
  isCloudOn?: boolean;
  /** What starts the app, if it is no press on its icon. */
  link?: string;
  /** The notification of the app's own that started it, by its data. */
  notification?: Record<string, string>;
}

/** Starts the app on a phone that has kept what `storage` and `secrets` hold. */
export const startPhone = ({
  system,
  backend,
  storage = new Map(),
  secrets = new Map(),
  ...options
}: PhoneOptions) => {
  const faults: string[] = [];
  const calls: NativeCall[] = [];
  let changed = () => {};
  const report = (fault: unknown) => {
    faults.push(describe(fault));
    changed();
  };
  const sight = { photo: '' };
  const engine = startEngine(report);
  const phone: Phone = {
    ...engine,
    system,
    storage,
    secrets,
    ...options,
    sight,
    report,
    record: (name, values) => {
      calls.push({ name, values });
      changed();
    },
    fetch: (request) => {
      if (new URL(request.url).port !== '4000') throw new TypeError(`No way to ${request.url}`);
      return backend.fetch(request);
    },
  };
  const emit = addNativeModules(phone);
  const emitFrom = addExpoModules(phone);
  const screen = startScreen(engine);
  changed = screen.changed;
  engine.run(scriptFor(system));
  engine.call(() => {
    const { runApplication } = engine.scope.RN$AppRegistry as {
      runApplication: (...values: unknown[]) => void;
    };
    runApplication('tamberlow', engine.own({ rootTag: 1, initialProps: {}, fabric: true }));
  });

  const failure = () => new Error(`The app failed:\n${faults.join('\n')}`);
  /** Waits until something is there. A fault of the app ends it. */
  const until = async <Found>(what: string, look: () => Found | undefined) => {
    const { promise, resolve, reject } = Promise.withResolvers<Found>();
    const check = () => {
      if (faults.length) reject(failure());
      const found = look();
      if (found !== undefined) resolve(found);
    };
    const giveUp = () => {
      const texts = screen.texts().slice(-40).join(' | ');
      const asked = calls.slice(-10).map(({ name }) => name);
      reject(
        new Error(`${what} is not there. On the screen: ${texts}\nAsked of the phone: ${asked.join(', ')}`),
      );
    };
    const timer = setTimeout(giveUp, PATIENCE);
    const stop = screen.watch(check);
    check();
    return promise.finally(() => {
      stop();
      clearTimeout(timer);
    });
  };

  const findPart = (name: string) => screen.find(({ props }) => String(props.testID ?? '').endsWith(name));
  const see = async (text: string | RegExp) => {
    const view = await until(`"${text}"`, () => screen.findText(text));
    const unnamed = findNameless(screen.roots(), system).map(({ props }) => props.testID);
    assert.deepEqual(unnamed, [], `Nobody hears what these are, beside "${text}".`);
    return view;
  };
  const part = (name: string) => until(name, () => findPart(name));
  /** Presses as soon as that does something. */
  const pressOn = async (what: string, look: () => View | undefined) => {
    const press = await until(`Something to press, ${what},`, () => {
      const view = look();
      return view && screen.pressedBy(view);
    });
    press();
  };

  return {
    system,
    calls,
    /** What a finger that swipes does is native code's to find out: only the outcome is told. */
    tell: async (name: string, event: string, ...values: unknown[]) =>
      assert(screen.tell(await part(name), event, ...values), `${name} doesn't listen to ${event}.`),
    faults,
    emit,
    emitFrom,
    /** Some minutes pass on the phone. */
    letPass: (minutes: number) =>
      engine.evaluate(`{ const { now } = Date; Date.now = () => now() + ${minutes * 60_000}; }`),
    see,
    gone: (text: string) => until(`an end of "${text}"`, () => !screen.findText(text) || undefined),
    until,
    part,
    /** Waits for a web view whose component has such properties. */
    pageWith: <Properties>(isIt: (props: Properties) => boolean) =>
      until('A web page', () => {
        const view = screen.find(({ name }) => name === 'RNCWebView');
        return view && ([...screen.propsAround(view)] as Properties[]).find(isIt);
      }),
    /** Puts something before the camera. */
    show: (photo: Buffer) => {
      sight.photo = photo.toString('base64');
    },
    /** Android has a button for it; on an iPhone a finger swipes the screen away. */
    goBack: () => {
      if (system === 'android') return void emit('hardwareBackPress');
      const top = screen.find(({ name }) => name === 'RNSScreen');
      assert(top && screen.tell(top, 'onDismissed', { nativeEvent: { dismissCount: 1 } }));
    },
    texts: screen.texts,
    send: screen.send,
    press: (text: string | RegExp) => pressOn(`"${text}"`, () => screen.findText(text)),
    /** Presses what carries no text, by the end of its test id. */
    touch: (name: string) => pressOn(name, () => findPart(name)),
    fill: async (field: string, text: string) => {
      const isField = new RegExp(`\\b${field}(_input)?\\.text_input$`);
      const input = await until(field, () => screen.find(({ props }) => isField.test(String(props.testID))));
      screen.typeInto(input);
      screen.send(input, 'topChange', { text, eventCount: 1 });
    },
    /** The phone's keyboard lies over the app, whatever opens there. */
    withoutKeyboard: () => until('An end of typing', () => !screen.hasKeyboard() || undefined),
    /** Waits for the next such call of a native module. */
    called: (name: string, from = 0) =>
      until(name, () => calls.slice(from).find((call) => call.name === name)),
    close: () => {
      engine.stop();
      if (faults.length) throw failure();
    },
  };
};

export type RunningPhone = ReturnType<typeof startPhone>;
