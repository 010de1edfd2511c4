/*
 * Draws the card for flexible savings, with the rate in a badge and, when the customer has an
 * offer, a gift row inside the card. Card and gift each have their own press handler. The parent
 * supplies both rates, and this code only formats them.
 */
import { CrownIcon } from 'phosphor-react-native/src/icons/Crown';
import { PiggyBankIcon } from 'phosphor-react-native/src/icons/PiggyBank';
import { SavingGiftIcon } from '@/assets/icons/SavingGiftIcon';
import { useInterestRateString } from '@/core/hooks';
import type { SavingProductInfo } from '@/core/savings';
import type { FSOffer } from '@/core/state/slices/fs';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, Text, WSavingGiftItem } from '@/libs/ui';
import { ProductCard } from './ProductCard';

interface GiftProps {
  offer: SavingProductInfo;
  onPress: () => void;
}

/** The rate that the customer's tier gives to a first deposit. */
const Gift = ({ offer, onPress }: GiftProps) => {
  const { t } = useTranslation();
  // An offer without a mature rate is shown as a rate of 0. One decimal is asked for here, while
  // the badge keeps the default of the hook.
  const rate = useInterestRateString(offer.matureInterestRate?.interestRate ?? 0, { decimalCount: 1 });
  return (
    <Box marginTop={12} paddingTop={12} borderTopWidth={1} borderTopColor={themeColors.breakLine}>
      <Box
        flexDirection="row"
        alignItems="center"
        alignSelf="flex-start"
        paddingHorizontal={8}
        paddingVertical={4}
        borderRadius={16}
        backgroundColor={themeColors.primary10}
      >
        <SavingGiftIcon width={16} height={16} />
        <Text bold size={12} lineHeight={16} marginLeft={4} color={themeColors.primary100}>
          {t('sa_home.ts.personal_gift', { giftNumber: '' })}
        </Text>
      </Box>
      <WSavingGiftItem title={t('common.flexible')} interestRate={rate} onPress={onPress} />
    </Box>
  );
};

const Badge = ({ rate }: { rate: FSOffer['interest_rate'] }) => {
  const { t } = useTranslation();
  // Called even when there is no rate, since a hook may not depend on a condition; the result is
  // then left unused.
  const shown = useInterestRateString(rate);
  // A rate of 0 counts as missing too, so the badge shows the general text and not a zero.
  return (
    <Box flexDirection="row" alignItems="center">
      <CrownIcon size={14} weight="fill" color={themeColors.primary100} />
      <Text bold marginLeft={4} color={themeColors.primary100}>
        {rate ? shown : t('sa_home.fs.interest_rate')}
      </Text>
    </Box>
  );
};

interface FlexibleCardProps {
  title?: string;
  /** What a deposit from this card earns; nothing until it is known. */
  rate: FSOffer['interest_rate'];
  onPress: () => void;
  /**
   * Decides two things: whether the gift row is drawn, and whether the card gets `ownButton`.
   */
  gift?: SavingProductInfo;
  /**
   * Required even without a gift, though it is used only when there is one.
   */
  onPressGift: () => void;
}

/** Flexible savings, with the customer's own offer when there is one. */
export const FlexibleCard = ({ title, rate, onPress, gift, onPressGift }: FlexibleCardProps) => {
  const { t } = useTranslation();
  // With a gift the card holds two things to press, so `ownButton` carries a label for the card
  // itself: the title, or the common word for flexible savings when no title was given.
  return (
    <ProductCard
      ownButton={gift ? (title ?? t('common.flexible')) : undefined}
      title={title}
      badge={<Badge rate={rate} />}
      picture={
        <Center width={48} height={48} borderRadius={24} backgroundColor={themeColors.wFSCardIconBackground}>
          <PiggyBankIcon size={24} color={themeColors.primary100} />
        </Center>
      }
      lines={[t('sa_home.fs.description_1'), t('sa_home.fs.description_2')]}
      onPress={onPress}
    >
      {gift ? <Gift offer={gift} onPress={onPressGift} /> : null}
    </ProductCard>
  );
};
