import type { ComponentRef } from 'react';
import { AccessibilityInfo, Keyboard, type View, type ViewProps } from 'react-native';

/**
 * Takes readers and keyboards into what has opened over the screen, gives it its title as a name, and calls `close` on
 * the Escape key. Answers how to stop.
 */
export type EnterDialog = (dialog: ComponentRef<typeof View> | null, close?: () => void) => () => void;

export const enterDialog: EnterDialog = (dialog) => {
  if (dialog) AccessibilityInfo.sendAccessibilityEvent(dialog, 'focus');
  return () => undefined;
};

/** Notes where the keyboard is. Answers the way back, for when the screen is free again. */
export type KeepPlace = () => () => void;

/** A phone's own keyboard would lie over what opens. */
export const keepPlace: KeepPlace = () => {
  Keyboard.dismiss();
  return () => undefined;
};

/** Takes them to the title of the screen that has just opened. */
export type EnterScreen = () => void;

/** A phone does that by itself. */
export const enterScreen: EnterScreen = () => undefined;

/**
 * For what lies under something else: neither readers nor keyboards get there. The view is there all the time: one that
 * came with the cover would take all that it holds out of the window for a moment, whole screens included.
 */
export const covered = (isCovered: boolean): ViewProps => ({ 'aria-hidden': isCovered, collapsable: false });
