// What a screen tells who can't see it, or uses no finger.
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
  /** What has been looked at, each kind once. */
  heard?: Set<string>;
  unheard?: Element[];
  axe?: { run: (place: ElementContext, options: RunOptions) => Promise<AxeResults> };
}

/** Has the controls and the coloured texts ready that are new here, and answers their kinds. */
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
    return `${role} ${tagName} ${name} ${dataset.testid?.replace(/\d+/g, '') ?? drawn()}`;
  };
  const kindOf = (element: HTMLElement, ground: string) => {
    const { role, tagName, dir, style, textContent } = element;
    if (role || /^(BUTTON|INPUT|TEXTAREA|A)$/.test(tagName)) return controlOf(element);
    // Initials are a picture: the name stands beside them.
    const isText = dir === 'auto' && !/^\p{Lu}{1,2}$/u.test(textContent);
    return isText ? `${style.color} on ${ground}` : undefined;
  };
  const kinds = new Set<string>();
  const unheard: Element[] = [];
  const look = (element: HTMLElement, around: string) => {
    const { inert, ariaHidden, style, children } = element;
    if (inert || ariaHidden === 'true' || style.display === 'none') return;
    const ground = style.backgroundColor || around;
    const kind = kindOf(element, ground);
    if (kind && !heard.has(kind)) {
      heard.add(kind);
      kinds.add(kind);
      unheard.push(element);
    }
    for (const child of children) if (child instanceof HTMLElement) look(child, ground);
  };
  look(document.body, '');
  page.unheard = unheard;
  return [...kinds];
};

const findFaults = async (rules: string[]) => {
  const { axe, unheard = [] } = window as Heard;
  const shown = unheard.filter((element) => element.isConnected);
  if (!axe || !shown.length) return [];
  const { violations } = await axe.run({ include: shown } as unknown as ElementContext, {
    runOnly: rules,
    resultTypes: ['violations'],
    selectors: false,
    preload: false,
  });
  return violations.flatMap(({ id, nodes }) =>
    nodes.map(({ html, any, all, none }) => `${id}: ${[...any, ...all, ...none][0]?.message} ${html}`),
  );
};

const heard = new Set<string>();

/** Between the colours of a text and of its ground. */
const ON = ' on ';

/** What moves is looked at again until it stands still, in ms. */
const MOTION = 3000;
const PAUSE = 300;

/** Looks at the controls and the colours of texts that no journey of this file has met before. */
export const hear = async (page: Page) => {
  let kinds = await page.evaluate(findNew);
  if (!kinds) {
    await page.evaluate((known) => void Object.assign(window, { heard: new Set(known) }), [...heard]);
    kinds = await page.evaluate(findNew);
  }
  if (!kinds?.length) return;
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe);
  const end = Date.now() + MOTION;
  const hasNewColours = kinds.some((kind) => kind.includes(ON));
  const rules = RULES.filter((rule) => hasNewColours || rule !== 'color-contrast');
  let faults = await page.evaluate(findFaults, rules);
  while (faults.length && Date.now() < end) {
    await page.waitForTimeout(PAUSE);
    faults = await page.evaluate(findFaults, rules);
  }
  for (const kind of kinds) heard.add(kind);
  assert.deepEqual(faults, []);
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
