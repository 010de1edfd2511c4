import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { BetterText, Box, Text, TouchArea } from '@/libs/ui';
import { calculateActualReceiveRolloverTermSaving } from '../../logic/interest';
import { nameWithRate, type SettlementOption } from '../../logic/settlement';
import { TSRolloverGiftDetail } from './gifts';

/** The product whose money rolls over. */
export interface MaturingProduct {
  pid?: string | null;
  matureInterestRate?: { interestRate?: number | null; duration?: number | null } | null;
}

interface TSRolloverProductItemProps {
  rolloverProduct: SettlementOption;
  product?: MaturingProduct;
  /** In dong. */
  amount: number;
  isSelected: boolean;
  /** A yearly fraction, part of the option's rate. */
  bonusRate?: number;
  bonusBlogUrl?: string;
  onChangeRolloverOption: (option: SettlementOption) => void;
}

const profitOf = (
  { matureInterestRate: next }: SettlementOption,
  { amount, product, bonus = 0 }: { amount: number; product?: MaturingProduct; bonus?: number },
) =>
  calculateActualReceiveRolloverTermSaving({
    depositAmount: amount,
    depositTerm: product?.matureInterestRate?.duration ?? 0,
    matureInterestRate: product?.matureInterestRate?.interestRate ?? 0,
    rolloverRate: (next.interestRate ?? 0) - bonus,
    rolloverTerm: next.duration ?? 0,
    feeRate: 0,
  }).netInterestRollover;

const Profit = ({ rolloverProduct, product, amount, bonusRate }: TSRolloverProductItemProps) => {
  const { t } = useTranslation();
  const isFlexible = rolloverProduct.settlementType === 'flexible_savings';
  const isKnown = rolloverProduct.matureInterestRate.interestRate !== undefined;
  const plain = bonusRate ? profitOf(rolloverProduct, { amount, product, bonus: bonusRate }) : 0;
  return (
    <BetterText
      label={`${t(isFlexible ? 'ts_rollover_product.monthly_interest' : 'common.estimated_profit')}: `}
      replaced={plain ? inDong(plain) : undefined}
      marginTop={4}
    >
      {inDong(isKnown ? profitOf(rolloverProduct, { amount, product }) : undefined)}
    </BetterText>
  );
};

/** One thing that the money can do at the end of its term. */
export const TSRolloverProductItem = (props: TSRolloverProductItemProps) => {
  const { rolloverProduct, product, isSelected, bonusRate, bonusBlogUrl, onChangeRolloverOption } = props;
  const { t } = useTranslation();
  const rate = rolloverProduct.matureInterestRate.interestRate;
  const isRenewal = rolloverProduct.pid === product?.pid;
  const title = isRenewal
    ? t('ts_confirm_purchase_screen.auto_renew')
    : nameWithRate(rolloverProduct.name, rate, t);
  return (
    <TouchArea
      isChosen={isSelected}
      label={title}
      marginBottom={8}
      padding={16}
      borderRadius={12}
      borderWidth={1}
      borderColor={isSelected ? themeColors.primary100 : themeColors.transparent}
      backgroundColor={themeColors.bottomSheetCard}
      onPress={() => onChangeRolloverOption({ ...rolloverProduct, name: title })}
    >
      <Text bold>{title}</Text>
      {isRenewal && !bonusRate ? (
        <Text marginTop={2} size={12} lineHeight={18} color={themeColors.text60}>
          {t('ts_confirm_purchase_screen.auto_renew_description')}
        </Text>
      ) : null}
      <Box>
        {bonusRate && bonusBlogUrl ? (
          <TSRolloverGiftDetail rate={rate ?? 0} bonusRate={bonusRate} url={bonusBlogUrl} />
        ) : null}
        <Profit {...props} />
      </Box>
    </TouchArea>
  );
};
