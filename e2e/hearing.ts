// What a screen tells whoever can't see it, or uses no finger.
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { AxeResults, ElementContext, RunOptions } from 'axe-core';
import type { Page } from 'playwright-core';

const axe = readFileSync(createRequire(import.meta.url).resolve('axe-core/axe.min.js'), 'utf8');

/** What keeps somebody from using a screen. The others ask for landmarks and the like, which an app has not. */
const RULES = [
  'aria-allowed-attr',
  'aria-command-name',
  'aria-dialog-name',
  'aria-hidden-focus',
  'aria-input-field-name',
  'aria-required-attr',
  'aria-required-children',
  'aria-required-parent',
  'aria-tab-name',
  'aria-toggle-field-name',
  'aria-valid-attr-value',
  'button-name',
  'color-contrast',
  'document-title',
  'html-has-lang',
  'image-alt',
  'label',
  'link-name',
  'nested-interactive',
  'role-img-alt',
  'target-size',
];

interface Heard {
  /** The kinds that have passed. */
  heard?: Set<string>;
  /** What has not yet, each with its kind. */
  controls?: Map<Element, string>;
  texts?: Map<Element, string>;
  /** Letters that are a picture: the name stands beside them. */
  initials?: Element[];
  axe?: { run: (place: ElementContext, options: RunOptions) => Promise<AxeResults> };
}

/** Has the controls and the coloured texts ready that are new here, and answers how many. */
const findNew = () => {
  const page = window as Heard;
  const { heard } = page;
  if (!heard) return undefined;
  /** Of controls without a test id those are alike that draw the same, and both have a name, or none. */
  const controlOf = ({ role, tagName, ariaLabel, dataset, innerHTML, textContent }: HTMLElement) => {
    const isPressed = /^(button|link|tab|checkbox|radio|switch|option)$/.test(role ?? tagName.toLowerCase());
    const name = ariaLabel || textContent ? 'named' : 'nameless';
    const drawn = () =>
      isPressed ? innerHTML.replace(/>[^<]+</g, '><').replace(/ (?!d=)[\w:-]+="[^"]*"/g, '') : '';
    return `${role} ${tagName} ${name} ${dataset.testid?.replace(/\d+/g, '') || drawn()}`;
  };
  const isInView = (element: HTMLElement) => {
    const { top, bottom, left, right } = element.getBoundingClientRect();
    return bottom > 0 && right > 0 && top < innerHeight && left < innerWidth;
  };
  const kinds = new Set<string>();
  const controls = new Map<Element, string>();
  const texts = new Map<Element, string>();
  const initials: Element[] = [];
  const look = (element: HTMLElement, around: string) => {
    const { role, tagName, dir, inert, ariaHidden, style, textContent, children } = element;
    if (inert || ariaHidden === 'true' || style.display === 'none') return;
    const ground = style.backgroundColor || around;
    if (role || /^(BUTTON|INPUT|TEXTAREA|A)$/.test(tagName)) {
      const kind = controlOf(element);
      if (!heard.has(kind) && !kinds.has(kind)) controls.set(element, kind);
      kinds.add(kind);
    }
    if (dir === 'auto') {
      const kind = `${style.color} on ${ground}`;
      if (/^\p{Lu}{1,2}$/u.test(textContent)) initials.push(element);
      // Not each can be judged, on a picture for instance: all of a kind are looked at until one has passed.
      else if (textContent && !heard.has(kind) && isInView(element)) texts.set(element, kind);
    }
    for (const child of children) if (child instanceof HTMLElement) look(child, ground);
  };
  look(document.body, '');
  Object.assign(page, { controls, texts, initials });
  return { controls: controls.size, texts: texts.size };
};

/** Answers what is wrong, or the kinds that have passed. */
const judge = async (rules: string[]) => {
  const { axe, heard, controls = new Map(), texts = new Map(), initials = [] } = window as Heard;
  for (const kinds of [controls, texts])
    for (const element of kinds.keys()) if (!element.isConnected) kinds.delete(element);
  const include = [...new Set([...controls.keys(), ...texts.keys()])];
  if (!axe || !heard || !include.length) return { faults: [], passed: [] };
  const exclude = initials.filter((element) => element.isConnected);
  const { violations, passes } = await axe.run({ include, exclude } as unknown as ElementContext, {
    runOnly: rules,
    resultTypes: ['violations', 'passes'],
    elementRef: true,
    selectors: false,
    preload: false,
  });
  const faults = violations.flatMap(({ id, nodes }) =>
    nodes.map(({ html, any, all, none }) => `${id}: ${[...any, ...all, ...none][0]?.message} ${html}`),
  );
  if (faults.length) return { faults, passed: [] };
  const readable = passes.find(({ id }) => id === 'color-contrast')?.nodes ?? [];
  const passed = [...controls.values(), ...readable.flatMap(({ element }) => texts.get(element!) ?? [])];
  for (const kind of passed) heard.add(kind);
  return { faults, passed };
};

const heard = new Set<string>();

/** What moves is looked at again until it stands still, in ms. */
const MOTION = 3000;
const PAUSE = 300;

/** Looks at the controls and the colours of texts that no journey of this file has met before. */
export const hear = async (page: Page) => {
  let news = await page.evaluate(findNew);
  if (!news) {
    await page.evaluate((known) => void Object.assign(window, { heard: new Set(known) }), [...heard]);
    news = await page.evaluate(findNew);
  }
  if (!news?.controls && !news?.texts) return;
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe);
  const end = Date.now() + MOTION;
  const rules = RULES.filter((rule) => news.texts || rule !== 'color-contrast');
  let found = await page.evaluate(judge, rules);
  while (found.faults.length && Date.now() < end) {
    await page.waitForTimeout(PAUSE);
    found = await page.evaluate(judge, rules);
  }
  assert.deepEqual(found.faults, []);
  for (const kind of found.passed) heard.add(kind);
};

const isCalled = (wanted: string | RegExp, name = '') => {
  // Amounts hold together by blanks of their own.
  const plain = name.replace(/\s+/g, ' ');
  return typeof wanted === 'string' ? plain === wanted : wanted.test(plain);
};

/** Finds its way by what the browser tells a screen reader, and by the keyboard. */
export const shutEyes = async (page: Page) => {
  const reader = await page.context().newCDPSession(page);
  await reader.send('Accessibility.enable');
  const find = async (name: string | RegExp, role?: string) => {
    const { nodes } = await reader.send('Accessibility.getFullAXTree');
    return nodes.findLast(
      (node) =>
        !node.ignored &&
        (!role || node.role?.value === role) &&
        !node.properties?.some((property) => property.name === 'disabled' && property.value.value) &&
        isCalled(name, node.name?.value),
    );
  };
  /** Waits until something is called so, or a message says so. */
  const hear = async (name: string | RegExp, role?: string) => {
    for (const end = Date.now() + 30_000; Date.now() < end; await page.waitForTimeout(50)) {
      const node = await find(name, role);
      if (node) return node;
    }
    throw new Error(`Nothing says ${name}${role ? ` (${role})` : ''}.`);
  };
  /** A sheet that closes or a screen that opens takes the focus a moment later: only where it rests a key is meant. */
  const restsOn = async (backendNodeId?: number) => {
    await reader.send('DOM.focus', { backendNodeId });
    const { object } = await reader.send('DOM.resolveNode', { backendNodeId });
    const { result } = await reader.send('Runtime.callFunctionOn', {
      objectId: object.objectId,
      awaitPromise: true,
      functionDeclaration: `async function () {
        await new Promise((resolve) => setTimeout(resolve, 300));
        return this.isConnected && this.contains(document.activeElement);
      }`,
    });
    return result.value === true;
  };
  const activate = async (name: string | RegExp, role = 'button') => {
    for (;;) {
      const { backendDOMNodeId } = await hear(name, role);
      // What has gone meanwhile can't be focused.
      if (await restsOn(backendDOMNodeId).catch(() => false)) break;
    }
    // A field has only to be entered.
    if (role !== 'textbox') await page.keyboard.press('Enter');
  };
  return { hear, activate, type: (keys: string) => page.keyboard.type(keys) };
};
