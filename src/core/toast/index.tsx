import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { XCircleIcon } from 'phosphor-react-native/src/icons/XCircle';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import Toast from 'react-native-toast-message';
import { tx } from '@/core/texts';
import { colorSet } from '@/core/theme';

/** What a request may change of the toast's look. */
export interface BaseToastOptions {
  renderLeadingIcon?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  text1Style?: StyleProp<TextStyle>;
}

/** The distance from the bottom edge that leaves a button there in reach. */
export const TOAST_ABOVE_BUTTON = 112;

const show = (text: string, props: BaseToastOptions = {}, bottomOffset?: number) =>
  Toast.show({
    type: 'baseToast',
    position: 'bottom',
    text1: text,
    props,
    ...(bottomOffset !== undefined && { bottomOffset }),
  });

/** Shows a text that is translated already. `offset` is the toast's distance from the bottom edge, for instance to stand above a bar. */
export const showError = (text: string, offset?: number) =>
  show(text, { renderLeadingIcon: () => <XCircleIcon color={colorSet.white} /> }, offset);

export const showSuccessToast = (text: string, offset?: number) =>
  show(text, { renderLeadingIcon: () => <CheckCircleIcon color={colorSet.white} /> }, offset);

export const showToast = (text: string, offset?: number) => show(text, {}, offset);

/** Shows the server's first error; a failure without an answer of the server shows nothing here. */
export const showApiError = (error?: unknown, offset?: number) => {
  const { graphQLErrors } = (error ?? {}) as { graphQLErrors?: readonly { message?: string }[] | null };
  const message = graphQLErrors?.[0]?.message;
  if (message) showError(tx(message), offset);
};

export const hideToast = () => Toast.hide();
