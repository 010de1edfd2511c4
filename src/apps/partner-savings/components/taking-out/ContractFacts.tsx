import { useInterestRateString } from '@/core/hooks';
import { PartnerProductCode } from '@/core/partner-savings';
import { useTranslation } from '@/core/texts';
import { WFacts } from '@/libs/ui';
import type { SavingsContract } from '../../api/contracts';
import { getHoldingDay } from '../../logic/contractTime';
import { useTerms } from '../../logic/useTerms';

interface ContractFactsProps {
  contract: SavingsContract;
  /** What money earns that is taken out today. */
  earlyRate: number | null;
}

/** The contract that the money is taken from. */
export const ContractFacts = ({ contract, earlyRate }: ContractFactsProps) => {
  const { t } = useTranslation();
  const { product, approved_at } = contract;
  const { term } = useTerms(product);
  const rate = useInterestRateString(earlyRate);
  const days = getHoldingDay(approved_at);
  return (
    <WFacts
      facts={[
        [t('sa_kafi_withdraw_confirm.saving_package_label'), product?.name],
        [t('sa_kafi_withdraw_confirm.term'), term],
        [t('sa_kafi_withdraw_confirm.holding_date'), t('common.duration_day', { days, count: days })],
        product?.code !== PartnerProductCode.KF_SEVEN && [
          t('sa_kafi_withdraw_confirm.early_interest_rate'),
          rate,
        ],
      ]}
    />
  );
};
