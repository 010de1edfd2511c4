import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState, type ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { NavigationBar } from '../../molecules/NavigationBar';
import { AmountForm } from './AmountForm';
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
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={title} testIDScreen={testIDScreen} />
      <AmountForm
        inputLabel={inputLabel}
        amount={value ? inDong(value) : ''}
        inputPlaceholder={inputPlaceholder}
        error={value ? error : ''}
        isKeypadOpen={isKeypadOpen}
        onKeypadChange={isFixed ? undefined : setIsKeypadOpen}
        belowInput={children}
        testIDScreen={testIDScreen}
      />
      <TSKeyboard {...keypad} visibleKeyboard={isKeypadOpen} />
    </Box>
  );
};
