import type { ReactNode } from 'react';
import Svg from 'react-native-svg';
import { Gift } from '@/assets/drawings/Gift';
import { themeColors } from '@/core/theme';
import { Box, STText, TouchArea } from '@/libs/ui';

export interface GiftRowProps {
  /** The gift is there already. */
  isTaken?: boolean;
  accessibilityLabel?: string;
  /** Without one the row can't be pressed. */
  onPress?: () => void;
  children?: ReactNode;
}

/** One line of the gift list: a gift, and what it takes or holds beside it. */
export const GiftRow = ({ isTaken, accessibilityLabel, onPress, children }: GiftRowProps) => (
  <TouchArea disabled={!onPress} accessibilityLabel={accessibilityLabel ?? 'gift'} onPress={onPress}>
    <Box
      flexDirection="row"
      alignItems="center"
      gap={16}
      padding={16}
      borderRadius={16}
      backgroundColor={themeColors.primary5}
    >
      <Svg width={56} height={56} viewBox="0 0 64 64" opacity={isTaken ? 0.45 : 1}>
        <Gift paper="red" />
      </Svg>
      <Box flex={1} gap={4}>
        {children}
      </Box>
    </Box>
  </TouchArea>
);

export const ComingSoon = ({ text }: { text: string }) => (
  <STText size={16} lineHeight={24} color={themeColors.text60}>
    {text}
  </STText>
);
