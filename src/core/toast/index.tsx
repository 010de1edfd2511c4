import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { XCircleIcon } from 'phosphor-react-native/src/icons/XCircle';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import Toast from 'react-native-toast-message';
import { tx } from '@/core/texts';
import { colorSet, themeColors } from '@/core/theme';

/** What a request may change of the toast's look. */
export interface BaseToastOptions {
  renderLeadingIcon?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  text1Style?: StyleProp<TextStyle>;
  /** Where the toast stands as long as no button is in its way. */
  bottomOffset?: number;
}

/** Counts the toasts, of which only the newest shows. */
let newest = 0;

const show = (text: string, props: BaseToastOptions = {}, bottomOffset = 40, autoHide = true) => {
  newest += 1;
  Toast.show({
    type: 'baseToast',
    position: 'bottom',
    text1: text,
    props: { ...props, bottomOffset },
    bottomOffset,
    autoHide,
  });
};

/** As long as a toast shows. */
const READING_TIME = 4000;
let isReadUntil = 0;

/** Says why the session has ended. The failures that follow from it do not take its place. */
export const showEndOfSession = (text: string) => {
  isReadUntil = 0;
  showError(text);
  isReadUntil = Date.now() + READING_TIME;
};

/** Shows a text that is translated already. `offset` is the toast's distance from the bottom edge, for instance to stand above a bar. */
export const showError = (text: string, offset?: number) => {
  if (Date.now() < isReadUntil) return;
  show(text, { renderLeadingIcon: () => <XCircleIcon color={colorSet.white} /> }, offset);
};

export const showSuccessToast = (text: string, offset?: number) =>
  show(text, { renderLeadingIcon: () => <CheckCircleIcon color={colorSet.white} /> }, offset);

export const showToast = (text: string, offset?: number) => show(text, {}, offset);

/** A notice in a light box, with its own sign before the text. */
export const showToastWithIcon = (text: string, icon: ReactNode) =>
  show(text, {
    renderLeadingIcon: () => icon,
    style: { backgroundColor: themeColors.containerBackgroundUnRead },
    text1Style: { color: themeColors.text100 },
  });

const refusalIn = (error: unknown) =>
  (error as { graphQLErrors?: readonly { message?: string }[] | null } | undefined)?.graphQLErrors?.[0]
    ?.message;

/**
 * Shows what the server refused. Without an answer of the server nothing shows: that is for what loads by itself. After
 * a press the customer needs to know (`showFailure`).
 */
export const showApiError = (error?: unknown, offset?: number) => {
  const message = refusalIn(error);
  if (message) showError(tx(message), offset);
};

/** Why something that the customer asked for did not work: the server refused it, or could not be reached. */
export const describeFailure = (error?: unknown) => tx(refusalIn(error) || 'error_toast.no_answer');

export const showFailure = (error?: unknown, offset?: number) => showError(describeFailure(error), offset);

export const hideToast = () => Toast.hide();

/** In ms: what is done sooner needs no sign. */
const AT_ONCE = 300;

/** Says what is under way where no button shows it, as long as the customer is there and no other toast has come. */
export const showWhile = async (work: Promise<unknown>, text: string, isHere: () => boolean) => {
  const before = newest;
  let own: number | undefined;
  const hide = () => {
    if (own === newest) hideToast();
  };
  const timer = setInterval(() => {
    if (!isHere()) return hide();
    if (own || newest !== before) return;
    show(text, {}, undefined, false);
    own = newest;
  }, AT_ONCE);
  await work.finally(() => {
    clearInterval(timer);
    hide();
  });
};
