import { GiftIcon } from 'phosphor-react-native/src/icons/Gift';
import { getK90ExtraInfo, getProductRate, PartnerProductCode } from '@/core/partner-savings';
import type { SavingsProduct, SavingsPromotion } from '@/core/state/slices/savingKafiPartner';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong, inPercent } from '@/core/utils';
import { Box, SavingsWrapGift, Text, WWarningBox } from '@/libs/ui';
import { SavingsKafiRow } from '../../components/SavingsKafiRow';
import { WeeklyRates } from '../../components/WeeklyRates';

interface RemainingDepositHasBonusCardProps {
  product: SavingsProduct;
  promotion?: SavingsPromotion;
  /** The smallest deposit: room for less is none. */
  least: number;
}

/** How much the customer can still deposit at the promotion's rate. */
export const RemainingDepositHasBonusCard = (props: RemainingDepositHasBonusCardProps) => {
  const { product, promotion, least } = props;
  const { t } = useTranslation();
  const room = promotion?.bonusEligibleRemainingDeposit ?? 0;
  if (!promotion?.enabled || room < least) return null;
  const isK7 = product.code === PartnerProductCode.KF_SEVEN;
  return (
    <WWarningBox
      text={t(`sa_kafi_input.remaining_deposit_has_bonus${isK7 ? '_k7' : ''}`, {
        amount: inDong(room),
        interestRate: inPercent(getProductRate(product)),
      })}
    />
  );
};

interface PredictInterestProps {
  product: SavingsProduct;
  /** The amount gets the promotion's rate. */
  hasPromotion: boolean;
}

const SavingK7PredictInterest = ({ product, hasPromotion }: PredictInterestProps) => {
  const { t } = useTranslation();
  return (
    <Box gap={12}>
      <Box flexDirection="row" alignItems="center" gap={6}>
        <Text bold>{t('sa_kafi_input.k_7_end_period_profit')}</Text>
        {hasPromotion ? <GiftIcon size={16} color={themeColors.primary100} /> : null}
      </Box>
      <WeeklyRates rates={product.rates} isPlain={!hasPromotion} isForAmount />
    </Box>
  );
};

const SavingK90PredictInterest = ({ product, hasPromotion }: PredictInterestProps) => {
  const { t } = useTranslation();
  const { interest, rate_without_promotion } = getK90ExtraInfo(product);
  return (
    <SavingsKafiRow
      leftContent={t('sa_kafi_input.k_90_end_period_profit')}
      rightContent={
        <SavingsWrapGift hasPromotion={hasPromotion}>
          <Text bold color={themeColors.primary100}>
            {t('sa_kafi_input.interest', {
              interest: inPercent(hasPromotion ? interest : rate_without_promotion),
            })}
          </Text>
        </SavingsWrapGift>
      }
    />
  );
};

/** What the amount earns. */
export const PredictInterest = (props: PredictInterestProps) =>
  props.product.code === PartnerProductCode.KF_SEVEN ? (
    <SavingK7PredictInterest {...props} />
  ) : (
    <SavingK90PredictInterest {...props} />
  );
