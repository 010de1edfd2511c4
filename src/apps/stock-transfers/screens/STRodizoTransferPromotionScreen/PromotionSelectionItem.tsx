/*
 * Draws one promotion, either as a choice or as plain information. Whether `onSelect` is given
 * decides which: with it the item has padding, border, background and a check mark, and reports
 * its promotion when pressed; without it these are gone and the touch area is disabled. The item
 * keeps no state, so the mark moves only when the caller changes `isMarked`.
 */
import { GiftIcon } from 'phosphor-react-native/src/icons/Gift';
import { InvoiceIcon } from 'phosphor-react-native/src/icons/Invoice';
import type { FrsPartnerConvertPromotion } from '@/core/constants/stock';
import { Trans, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, CheckMark, STText, TouchArea } from '@/libs/ui';

/**
 * Keyed by the promotion's own value, so another promotion needs an entry here before it can be
 * drawn.
 */
const LOOKS = {
  REWARD: {
    // A function, so the icon's element is made when an item renders and not when the module
    // loads.
    icon: () => <GiftIcon size={20} color={themeColors.primary100} />,
    title: 'stock.rodizo_transfer_promotion.promote_1',
    description: 'stock.rodizo_transfer_promotion.promote_1_description',
  },
  FREE_TAX: {
    icon: () => <InvoiceIcon size={20} color={themeColors.warning100} />,
    title: 'stock.rodizo_transfer_promotion.promote_2',
    description: 'stock.rodizo_transfer_promotion.promote_2_description',
  },
} as const;

interface PromotionSelectionItemProps {
  promotion: FrsPartnerConvertPromotion;
  /**
   * Shows in the border's colour and the check mark, so it has no visible effect without
   * `onSelect`.
   */
  isMarked: boolean;
  /** Without it there is nothing to choose. */
  onSelect?: (promotion: FrsPartnerConvertPromotion) => void;
}

/** What the customer gets for the move. */
export const PromotionSelectionItem = ({ promotion, isMarked, onSelect }: PromotionSelectionItemProps) => {
  const { t } = useTranslation();
  // `title` and `description` are text keys; the description goes through `Trans` because it may
  // hold an italic stretch.
  const { icon, title, description } = LOOKS[promotion];
  return (
    <TouchArea
      accessibilityLabel={promotion}
      disabled={!onSelect}
      flexDirection="row"
      alignItems="center"
      gap={12}
      padding={onSelect ? 16 : 0}
      borderRadius={16}
      borderWidth={onSelect ? 1 : 0}
      borderColor={isMarked ? themeColors.primary100 : themeColors.primary10}
      backgroundColor={onSelect ? themeColors.primary5 : undefined}
      onPress={() => onSelect?.(promotion)}
    >
      {icon()}
      <Box flex={1}>
        <STText bold>{t(title)}</STText>
        <STText size={12} lineHeight={18} color={themeColors.text80}>
          <Trans i18nKey={description} components={{ italic: <STText size={12} fontStyle="italic" /> }} />
        </STText>
      </Box>
      {onSelect && <CheckMark checked={isMarked} />}
    </TouchArea>
  );
};
