import type { ReactNode } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { generateTestProps } from '@/core/utils';
import type { BoxProps } from '../../atoms/Box';
import { Center } from '../../molecules/Center';
import { BUTTON_SIZE } from '../../constants/floatingButton';

interface RoundButtonProps extends BoxProps, Pick<TouchableOpacityProps, 'hitSlop'> {
  /** What a screen reader calls it. */
  spokenLabel: string;
  onPress: () => void;
  children: ReactNode;
}

/** A press here is neither logged as a tap nor counted as activity. */
export const RoundButton = ({ testID, spokenLabel, onPress, hitSlop = 20, ...look }: RoundButtonProps) => (
  <TouchableOpacity
    {...generateTestProps(testID, spokenLabel)}
    accessibilityRole="button"
    activeOpacity={0.8}
    hitSlop={hitSlop}
    onPress={onPress}
  >
    <Center width={BUTTON_SIZE} height={BUTTON_SIZE} borderRadius={BUTTON_SIZE / 2} {...look} />
  </TouchableOpacity>
);
