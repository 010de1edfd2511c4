import { KafiRoundLogo } from '@/assets/images/KafiRoundLogo';
import { useStockSubcription } from '@/core/graphql';
import { useFocusedRead, useWhile } from '@/core/hooks';
import { isOpen, navigate, popTo, useRouteParams } from '@/core/navigation';
import { getProductRate, PartnerProductCode } from '@/core/partner-savings';
import { useTranslation } from '@/core/texts';
import { inDong } from '@/core/utils';
import { WResultScreen, WWarningBox, WFacts } from '@/libs/ui';
import {
  getSavingsKafiContract,
  SAVINGS_CONTRACT_STATUS_CHANGED,
  SavingsContractStatus,
} from '../../api/contracts';
import { useTerms } from '../../logic/useTerms';

/** The contract as the partner has decided on it, also while the customer waits here. News may be lost. */
const useSavingsContractStatusChanged = () => {
  const { contractId } = useRouteParams('SavingsOpenContractResultScreen');
  const variables = { contract_id: contractId };
  const { data } = useStockSubcription(SAVINGS_CONTRACT_STATUS_CHANGED, { variables });
  const { data: contract, refresh } = useFocusedRead(() => getSavingsKafiContract(contractId));
  const statuses = [contract?.status, data?.savings_contract_status_changed?.status];
  const isRunning = statuses.includes(SavingsContractStatus.APPROVED);
  const isRefused = statuses.includes(SavingsContractStatus.FAILED);
  useWhile(!isRunning && !isRefused, refresh);
  if (isRunning) return { contract, outcome: 'success' } as const;
  return { contract, outcome: isRefused ? 'failed' : 'pending' } as const;
};

const TITLES = {
  success: 'sa_open_contract_result.success_title',
  pending: 'sa_open_contract_result.pending_title',
  failed: 'sa_open_contract_result.failed_title',
} as const;

/** What a contract that doesn't run yet means for the customer's money. */
const NOTES = {
  success: undefined,
  pending: 'sa_open_contract_result.warning_message',
  failed: 'sa_open_contract_result.failed_message',
} as const;

/** A contract that was paid from what lay at the partner. */
export const SavingsOpenContractResultScreen = () => {
  const { t } = useTranslation();
  const { fromScreen } = useRouteParams('SavingsOpenContractResultScreen');
  const { contract, outcome } = useSavingsContractStatusChanged();
  const product = contract?.product;
  const rate =
    product?.code === PartnerProductCode.KF_SEVEN
      ? getProductRate(product, contract?.promotion_rate ?? 0)
      : contract?.interest_rate;
  const { term, profit } = useTerms(product, rate);
  // Until the product is known the title does without its name, and without the gap that it leaves.
  const title = t(TITLES[outcome], { productName: product?.name ?? '' }).replace(/ {2,}/g, ' ');
  const note = NOTES[outcome];
  const close = () => (fromScreen && isOpen(fromScreen) ? popTo(fromScreen) : navigate('PortfolioScreen'));
  return (
    <WResultScreen
      status={outcome}
      logo={<KafiRoundLogo width={64} height={64} />}
      title={title}
      amount={inDong(contract?.amount)}
      button={{
        label: t('sa_open_contract_result.cta'),
        accessibilityLabel: 'see-contracts',
        onPress: close,
      }}
      onClose={close}
      testIDScreen="savings_open_contract_result_screen"
    >
      {note ? <WWarningBox text={t(note)} /> : null}
      <WFacts
        facts={[
          [t('sa_open_contract_result.issuer'), t('sa_kafi_confirm_payment.kafi_partner')],
          [t('sa_open_contract_result.product_name'), product?.name ?? '--'],
          [t('sa_open_contract_result.term'), term],
          [t('sa_open_contract_result.profit'), profit],
        ]}
      />
    </WResultScreen>
  );
};
