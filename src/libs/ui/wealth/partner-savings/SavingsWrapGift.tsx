import { GiftIcon } from 'phosphor-react-native/src/icons/Gift';
import type { ReactNode } from 'react';
import { useAppSelector } from '@/core/state';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';

interface SavingsWrapGiftProps {
  /** The promotion counts here. */
  hasPromotion?: boolean;
  children?: ReactNode;
}

/** Marks a rate that the running promotion has raised. */
export const SavingsWrapGift = ({ hasPromotion = false, children }: SavingsWrapGiftProps) => {
  const isEnabled = useAppSelector(({ savingKafiPartner }) => !!savingKafiPartner.promotion?.enabled);
  if (!isEnabled || !hasPromotion) return children;
  return (
    <Box flexDirection="row" alignItems="center" gap={4} testID="promotion_gift">
      <GiftIcon size={14} color={themeColors.primary100} />
      {children}
    </Box>
  );
};
