import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState, type ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { ScrollView } from '../../atoms/ScrollView';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { NavigationBar } from '../../molecules/NavigationBar';
import { AmountField } from './AmountField';
import { TSKeyboard, type TSKeyboardProps } from './TSKeyboard';

export interface WKeypadScreenProps extends Omit<TSKeyboardProps, 'visibleKeyboard' | 'separateLine'> {
  title: string;
  inputLabel: string;
  inputPlaceholder?: string;
  /** Shown once something is entered. */
  error?: string;
  /** The amount is given: there is nothing to type. */
  isFixed?: boolean;
  /** Below the field. */
  children?: ReactNode;
}

/** A screen that asks for one amount; a tap beside the field puts the keypad away. */
export const WKeypadScreen = (props: WKeypadScreenProps) => {
  const { title, inputLabel, inputPlaceholder, error, isFixed = false, children, ...keypad } = props;
  const { value, testIDScreen = '' } = props;
  const [isKeypadOpen, setIsKeypadOpen] = useState(!isFixed);
  useFocusEffect(useCallback(() => setIsKeypadOpen(!isFixed), [isFixed]));
  const shownError = value ? error : '';
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={title} testIDScreen={testIDScreen} />
      <ScrollView contentContainerStyle={{ flexGrow: 1 }} keyboardShouldPersistTaps="handled">
        <TouchArea
          isWithoutFeedback
          accessibilityRole="none"
          enableTracking={false}
          disabled={!isKeypadOpen}
          flexGrow={1}
          padding={SCREEN_PADDING_HORIZONTAL}
          onPress={() => setIsKeypadOpen(false)}
        >
          <Text marginBottom={8}>{inputLabel}</Text>
          <AmountField
            amount={value ? inDong(value) : ''}
            inputPlaceholder={inputPlaceholder}
            error={shownError}
            isKeypadOpen={isKeypadOpen}
            handleInputPress={isFixed ? undefined : () => setIsKeypadOpen(true)}
            testIDScreen={testIDScreen}
          />
          {shownError ? (
            <Text marginTop={8} color={themeColors.destructive} testID={`${testIDScreen}.input_error.text`}>
              {shownError}
            </Text>
          ) : null}
          {children}
        </TouchArea>
      </ScrollView>
      <TSKeyboard {...keypad} visibleKeyboard={isKeypadOpen} />
    </Box>
  );
};
