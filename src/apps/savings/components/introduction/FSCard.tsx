import { CrownIcon } from 'phosphor-react-native/src/icons/Crown';
import { PiggyBankIcon } from 'phosphor-react-native/src/icons/PiggyBank';
import type { SavingProductInfo } from '@/apps/savings/state';
import { SavingGiftIcon } from '@/assets/icons/SavingGiftIcon';
import {
  buySavings,
  formattedOfferToProductSaving,
  useHoldsSavings,
  useTierSpecialScheme,
} from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showError } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { formatNumber } from '@/core/utils';
import { Box, CardContainer, CardDescription, CardHeader, Text, WSavingGiftItem } from '@/libs/ui';

const useBuy = () => {
  const { t } = useTranslation();
  return (product: SavingProductInfo | undefined) =>
    product?.pid ? buySavings(product, 'fs') : showError(t('common.something_went_wrong'));
};

/** The rate that the customer's tier gives to a first deposit. */
const Gift = ({ offer }: { offer: SavingProductInfo }) => {
  const { t } = useTranslation();
  const buy = useBuy();
  const rate = formatNumber((offer.matureInterestRate?.interestRate ?? 0) * 100, { decimalCount: 1 });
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
          {t('sa_home.ts.personal_gift')}
        </Text>
      </Box>
      <WSavingGiftItem
        title={t('common.flexible')}
        interestRate={t('common.interest_rate_per_year', { rate })}
        onPress={() => buy(offer)}
      />
    </Box>
  );
};

const RateBadge = () => {
  const { t } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center">
      <CrownIcon size={14} weight="fill" color={themeColors.primary100} />
      <Text bold marginLeft={4} color={themeColors.primary100}>
        {t('sa_home.fs.interest_rate')}
      </Text>
    </Box>
  );
};

/** Leads to the amount of a flexible deposit. */
export const FSCard = () => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const buy = useBuy();
  const { latestOffer, fsRemainingAmount } = useAppSelector(({ fs }) => fs);
  const { fsProductTierOffer, canShowScheme } = useTierSpecialScheme();
  const holdsSavings = useHoldsSavings();
  const gift = !holdsSavings && canShowScheme && fsProductTierOffer?.pid ? fsProductTierOffer : undefined;

  const buyFlexible = () => {
    logEvent('select_onboarding_item', { product_type: 'sa', savings_term: 'no-term' });
    buy(formattedOfferToProductSaving(latestOffer, fsRemainingAmount));
  };

  return (
    <CardContainer accessibilityRole={gift ? 'none' : 'button'} onPress={buyFlexible}>
      <CardHeader text={<RateBadge />}>
        <Box
          width={48}
          height={48}
          borderRadius={24}
          alignItems="center"
          justifyContent="center"
          backgroundColor={themeColors.wFSCardIconBackground}
        >
          <PiggyBankIcon size={24} color={themeColors.primary100} />
        </Box>
      </CardHeader>
      <Text bold size={16} lineHeight={24} marginTop={8}>
        {t('common.flexible')}
      </Text>
      <CardDescription value={t('sa_home.fs.description_1')} />
      <CardDescription value={t('sa_home.fs.description_2')} />
      {gift ? <Gift offer={gift} /> : null}
    </CardContainer>
  );
};
