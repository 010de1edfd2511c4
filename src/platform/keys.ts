import type { ComponentRef } from 'react';
import { Keyboard, type TextInputProps, type TextProps, type View, type ViewProps } from 'react-native';

/** Has a pad on the screen hear the keys of a keyboard: "0" to "9", "." and "del". Answers how to stop. */
export type HearKeys = (pad: ComponentRef<typeof View> | null, press: (key: string) => void) => () => void;

/** A phone's own keyboard types into fields only. */
export const hearKeys: HearKeys = () => () => undefined;

/** Tells when the customer begins to type into a field, and when that ends. Answers how to stop. */
export type FollowTyping = (tell: (isTyping: boolean) => void) => () => void;

export const followTyping: FollowTyping = (tell) => {
  const events = [
    Keyboard.addListener('keyboardDidShow', () => tell(true)),
    Keyboard.addListener('keyboardDidHide', () => tell(false)),
  ];
  return () => events.forEach((event) => event.remove());
};

/** Where the phone's keyboard begins, from the top of the window; nothing while there is none. */
export type KeyboardTop = () => number | undefined;

export const keyboardTop: KeyboardTop = () => Keyboard.metrics()?.screenY;

/** Whether a page is open on a computer. */
export const hasOwnKeyboard = () => false;

/** For a field of one line: after Enter somebody with a keyboard types on. A phone's own keyboard folds. */
export const keptByEnter = (): Pick<TextInputProps, 'blurOnSubmit'> => ({});

/** For a text that is pressed. */
export const pressedByEnter: Pick<TextProps, never> = {};

/** For what is pressed and is no button: a phone presses all of it alike. */
export const pressedBySpace: Pick<ViewProps, never> = {};
