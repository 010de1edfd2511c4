import { useInterestRateString } from '@/core/hooks';
import { getK90ExtraInfo, PartnerProductCode } from '@/core/partner-savings';
import { useTranslation } from '@/core/texts';
import { WFacts } from '@/libs/ui';
import type { SavingsContract } from '../../api/contracts';
import { getHoldingDay } from '../../logic/contractTime';

interface ContractFactsProps {
  /** The screen's texts. */
  texts: 'sa_kafi_withdraw_confirm' | 'saving_kafi_settle_confirm';
  contract: SavingsContract;
  /** What money earns that is taken out today. */
  earlyRate: number | null;
}

/** The contract that the money is taken from. */
export const ContractFacts = ({ texts, contract, earlyRate }: ContractFactsProps) => {
  const { t } = useTranslation();
  const { product, approved_at } = contract;
  const isAlwaysOpen = product?.code === PartnerProductCode.KF_SEVEN;
  const inDays = (days: number) => t('common.duration_day', { days, count: days });
  const rate = useInterestRateString(earlyRate);
  return (
    <WFacts
      facts={[
        [
          t(
            texts === 'sa_kafi_withdraw_confirm'
              ? 'sa_kafi_withdraw_confirm.saving_package_label'
              : 'saving_kafi_settle_confirm.product_name',
          ),
          product?.name,
        ],
        [
          t(`${texts}.term`),
          product &&
            (product.code === PartnerProductCode.KF_90
              ? inDays(getK90ExtraInfo(product).duration)
              : t(`${texts}.no_term`)),
        ],
        [t(`${texts}.holding_date`), inDays(getHoldingDay(approved_at))],
        !isAlwaysOpen && [t(`${texts}.early_interest_rate`), rate],
      ]}
    />
  );
};
