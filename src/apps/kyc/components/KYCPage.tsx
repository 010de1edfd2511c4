import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { NavigationBar, SCREEN_PADDING_HORIZONTAL, ScrollView, type ScrollViewProps } from '@/libs/ui';

interface KYCPageProps {
  /** The host draws the bar. */
  useAsTemplate?: boolean;
  /** In place of the usual one. */
  bar?: ReactNode;
  children: ReactNode;
  /** Stays at the bottom, above the keyboard. */
  footer?: ReactNode;
  testIDScreen: string;
  /** What scrolls. */
  ref?: ScrollViewProps['ref'];
}

/** A step of the identity check. */
export const KYCPage = ({ useAsTemplate, bar, children, footer, testIDScreen, ref }: KYCPageProps) => {
  const { t } = useTranslation();
  const usualBar = useAsTemplate ? null : (
    <NavigationBar title={t('kyc.title')} testIDScreen={testIDScreen} />
  );
  return (
    <KeyboardAvoidingView
      behavior="padding"
      style={[styles.page, { backgroundColor: themeColors.background700 }]}
    >
      {bar === undefined ? usualBar : bar}
      <ScrollView ref={ref} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      {footer}
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, padding: SCREEN_PADDING_HORIZONTAL },
});
