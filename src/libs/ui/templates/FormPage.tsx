import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { themeColors } from '@/core/theme';
import { ScrollView, type ScrollViewProps } from '../atoms/ScrollView';
import { SCREEN_PADDING_HORIZONTAL } from '../constants/layout';

export interface FormPageProps extends Pick<ScrollViewProps, 'ref' | 'contentContainerStyle'> {
  bar?: ReactNode;
  children: ReactNode;
  /** Stays at the bottom of the page, above the keyboard. */
  footer?: ReactNode;
}

/** A page to type in. */
export const FormPage = ({ bar, children, footer, ref, contentContainerStyle }: FormPageProps) => (
  <KeyboardAvoidingView
    behavior="padding"
    style={[styles.page, { backgroundColor: themeColors.background700 }]}
  >
    {bar}
    <ScrollView
      ref={ref}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, contentContainerStyle]}
    >
      {children}
    </ScrollView>
    {footer}
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: SCREEN_PADDING_HORIZONTAL },
});
