import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { themeColors } from '@/core/theme';
import { ScrollView } from '../atoms/ScrollView';
import { Text } from '../atoms/Text';
import { SCREEN_PADDING_HORIZONTAL } from '../constants/layout';
import { NavigationBar } from '../molecules/NavigationBar';

export interface FormScreenProps {
  title: string;
  children: ReactNode;
  /** Stays at the bottom of the screen, above the keyboard. */
  footer?: ReactNode;
  onBack?: () => void;
  /** In the bar. */
  right?: ReactNode;
  testIDScreen: string;
}

/** A screen that asks for one thing. */
export const FormScreen = ({ title, children, footer, onBack, right, testIDScreen }: FormScreenProps) => (
  <KeyboardAvoidingView
    behavior="padding"
    style={[styles.screen, { backgroundColor: themeColors.background700 }]}
  >
    <NavigationBar shadow={false} onBack={onBack} right={right} testIDScreen={testIDScreen} />
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <Text bold size={24} lineHeight={32} testID={`${testIDScreen}.title.text`}>
        {title}
      </Text>
      {children}
    </ScrollView>
    {footer}
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { padding: SCREEN_PADDING_HORIZONTAL },
});
