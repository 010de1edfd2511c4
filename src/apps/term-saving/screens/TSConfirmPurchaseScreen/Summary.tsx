import { InfoIcon } from 'phosphor-react-native/src/icons/Info';
import { useDisclosure, useInterestRateString, useTermString } from '@/core/hooks';
import { calculateActualReceiveTermSaving, expectedEnd } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { deductedDong, formatDayInVietnam, inDong } from '@/core/utils';
import { Text, TouchArea, WInfoBox, WInfoBoxItem } from '@/libs/ui';
import { TSChangePolicyPopup } from '../../components/TSChangePolicyPopup';
import { signedDong } from '../../logic/formatting';
import type { useConfirmPurchase } from './useConfirmPurchase';

type Purchase = ReturnType<typeof useConfirmPurchase>;

interface FactProps {
  label: string;
  value: string;
  color?: string;
}

const Fact = ({ label, value, color }: FactProps) => (
  <WInfoBoxItem leftComponent={{ top: { text: label } }} rightComponent={{ top: { text: value, color } }} />
);

/** The day depends on when the money arrives: a press explains how. */
const EndDate = ({ days }: { days?: number }) => {
  const { t } = useTranslation();
  const policy = useDisclosure();
  const label = t('saving_input_screen.expected_end');
  return (
    <>
      <WInfoBoxItem
        leftComponent={{
          children: (
            <TouchArea label={label} flexDirection="row" alignItems="center" gap={4} onPress={policy.onShow}>
              <Text color={themeColors.text70}>{label}</Text>
              <InfoIcon size={16} color={themeColors.text40} />
            </TouchArea>
          ),
        }}
        rightComponent={{ top: { text: formatDayInVietnam(expectedEnd(days)) } }}
      />
      <TSChangePolicyPopup visible={policy.isVisible} onRequestClose={policy.onHide} />
    </>
  );
};

/** What the term pays, and when. */
const Outcome = ({ product, rate, amount }: Purchase) => {
  const { t } = useTranslation();
  const days = product?.matureInterestRate?.duration;
  const { netInterest } = calculateActualReceiveTermSaving({
    amount,
    feeRate: product?.managementFeeRate ?? 0,
    holdingDays: days ?? 0,
    interestRate: rate,
  });
  return (
    <>
      <Fact
        label={t('saving_input_screen.settlement_profit')}
        value={signedDong(netInterest)}
        color={themeColors.interestColor}
      />
      <EndDate days={days} />
    </>
  );
};

export const Summary = (purchase: Purchase) => {
  const { product, isTerm, rate, amount, reward } = purchase;
  const { t, tx } = useTranslation();
  const term = useTermString(product?.matureInterestRate?.duration);
  return (
    <WInfoBox>
      <Fact
        label={t('common.product')}
        value={isTerm ? tx(product?.name ?? '') : t('common.flexible_saving')}
      />
      <Fact label={t('common.interest_rate')} value={useInterestRateString(rate)} />
      <Fact label={t('common.term')} value={isTerm ? term : t('common.no_term')} />
      <Fact label={t('ts_confirm_purchase_screen.amount')} value={inDong(amount)} />
      {isTerm && product ? <Outcome {...purchase} /> : null}
      {reward.isUsed ? (
        <Fact
          label={t('common.reward')}
          value={deductedDong(reward.rewardAmount)}
          color={themeColors.reduceByRewardColor}
        />
      ) : null}
    </WInfoBox>
  );
};
