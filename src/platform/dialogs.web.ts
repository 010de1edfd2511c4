import type { ViewProps } from 'react-native';
import { announce } from './announce';
import type { EnterDialog, EnterScreen, KeepPlace, NotePress } from './dialogs';
import { afterFrame } from './frame';

const titleOf = (dialog: Element) => {
  const texts = document.createTreeWalker(dialog, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const text = texts.currentNode.textContent?.trim();
    if (text) return text;
  }
  return dialog.querySelector('[aria-label]')?.ariaLabel;
};

/** A title that comes later than that, in ms, is not waited for. */
const PATIENCE = 5000;

/** Tries `find` until it answers true: what it looks for may come later. Answers how to stop. */
const follow = (place: Element, find: () => boolean) => {
  if (find()) return () => undefined;
  const observer = new MutationObserver(() => find() && observer.disconnect());
  setTimeout(() => observer.disconnect(), PATIENCE);
  observer.observe(place, {
    childList: true,
    characterData: true,
    subtree: true,
    attributeFilter: ['style', 'inert'],
  });
  return () => observer.disconnect();
};

/** The first text is the title, or what a picture says. */
const nameDialog = (dialog: Element) =>
  follow(dialog, () => {
    const title = titleOf(dialog);
    if (title) dialog.setAttribute('aria-label', title);
    return !!title;
  });

const isInSight = (element: Element) =>
  element.checkVisibility() && !element.closest('[inert], [aria-hidden=true]');

/** Whether something is in sight makes the browser lay out all that is being drawn: it is asked once the frame is there. */
const afterDrawing = (find: () => boolean) => {
  let [isFound, isDrawing] = [false, false];
  const look = async () => {
    isDrawing = true;
    await afterFrame();
    isDrawing = false;
    isFound ||= find();
  };
  return () => {
    if (!isFound && !isDrawing) void look();
    return isFound;
  };
};

let stopLooking: (() => void) | undefined;

export const enterScreen: EnterScreen = () => {
  if (typeof document === 'undefined') return;
  stopLooking?.();
  let isLeft = false;
  const focusTitle = () => {
    if (isLeft) return true;
    const title = [...document.querySelectorAll<HTMLElement>('h1, [role=heading]')].find(isInSight);
    if (!title) return false;
    const { activeElement: focused, body } = document;
    if (focused && focused !== body && isInSight(focused)) {
      announce(title.ariaLabel || title.textContent);
    } else {
      title.tabIndex = -1;
      title.style.outline = 'none';
      title.focus({ preventScroll: true });
    }
    return true;
  };
  const stop = follow(document.body, afterDrawing(focusTitle));
  stopLooking = () => {
    isLeft = true;
    stop();
  };
};

/** A browser knows what has the focus. */
export const notePress: NotePress = () => undefined;

const MODAL = '[aria-modal=true]';

export const keepPlace: KeepPlace = () => {
  if (typeof document === 'undefined') return () => undefined;
  const place = document.activeElement;
  // What was covered can take the focus once it is drawn without its cover.
  return () =>
    void setTimeout(() =>
      follow(document.body, () => {
        const { activeElement: focused, body } = document;
        if (!(place instanceof HTMLElement) || !place.isConnected) return true;
        // A sheet that closes still holds it for a moment.
        if (focused && focused !== body) return !focused.closest(MODAL);
        if (isInSight(place)) place.focus({ preventScroll: true });
        return document.activeElement === place;
      }),
    );
};

export const enterDialog: EnterDialog = (view, close) => {
  const element = view as unknown as HTMLElement | null;
  const dialog = element?.closest?.(MODAL);
  if (!element || !dialog) return () => undefined;
  const stopNaming = nameDialog(dialog);
  const goBack = keepPlace();
  if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
  const hear = ({ key }: KeyboardEvent) => {
    if (key === 'Escape' && [...document.querySelectorAll(MODAL)].at(-1) === dialog) close?.();
  };
  document.addEventListener('keydown', hear);
  return () => {
    stopNaming();
    document.removeEventListener('keydown', hear);
    goBack();
  };
};

/** Takes the focus away from there, too. */
export const covered = (inert: boolean) => ({ inert }) as ViewProps;
