import { KafiRoundLogo } from '@/assets/images/KafiRoundLogo';
import { leaveSteps, navigate, popToTop, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { formatDate, inDong } from '@/core/utils';
import { WResultScreen, WFacts } from '@/libs/ui';
import type { SavingsTransactionDetail } from '../../api/transaction';
import { useRequest } from './useRequest';

const ID = 'savings_kafi_request_result_screen';

const OUTCOMES: Partial<Record<string, 'success' | 'failed'>> = { SUCCESS: 'success', FAILED: 'failed' };

const TITLES = {
  success: 'saving_kafi_request_result.success_title',
  failed: 'saving_kafi_request_result.failed_title',
  pending: 'saving_kafi_request_result.pending_title',
} as const;

const DESCRIPTIONS = {
  success: 'saving_kafi_request_result.success_description',
  failed: 'saving_kafi_request_result.failed_description',
  pending: 'saving_kafi_request_result.pending_description',
} as const;

/** What arrives for a part that was asked for: its profit comes along. Nothing when that is the amount itself. */
const paidWithProfit = (transaction?: SavingsTransactionDetail) => {
  const { initial_amount, amount, profit, tax } = transaction ?? {};
  const paid = (initial_amount ?? 0) + (profit ?? 0) - (tax ?? 0);
  return initial_amount && paid !== amount ? paid : undefined;
};

/** What the partner has done with a request for money. */
export const SavingsKafiRequestResultScreen = () => {
  const { t } = useTranslation();
  const { contractId, netIncome, createdDate, productName, isSettle } = useRouteParams(
    'SavingsKafiRequestResultScreen',
  );
  const { id, transaction, status } = useRequest();
  const outcome = OUTCOMES[status ?? ''] ?? 'pending';
  const received = outcome === 'failed' ? undefined : paidWithProfit(transaction);
  const receivers = {
    BANK_TRANSFER: t('saving_kafi_request_result.bank'),
    FLEXIBLE_SAVING: t('saving_kafi_request_result.flexible_saving'),
  };
  // A request that a code has confirmed brings its product along, and goes to the bank.
  const isKnown = !!transaction || !!productName;
  const receiver = receivers[transaction?.receive_method ?? 'BANK_TRANSFER'];

  const handleClose = () => {
    leaveSteps(['SavingsKafiRequestResultScreen']);
    if (isSettle) navigate('SavingsKafiPortfolioScreen');
    else navigate('SavingsKafiContractDetailScreen', { contractId });
  };
  const onPressBottomCTA = () => {
    if (outcome === 'success') {
      popToTop();
      return navigate('SCLendingHomeScreen');
    }
    leaveSteps(['SavingsKafiRequestResultScreen']);
    navigate('SavingsKafiContractDetailScreen', { contractId });
    if (id) navigate('SavingsKafiTransactionDetailScreen', { transactionId: id });
  };
  return (
    <WResultScreen
      status={outcome}
      logo={<KafiRoundLogo width={64} height={64} />}
      title={t(TITLES[outcome])}
      amount={inDong(transaction?.amount ?? netIncome)}
      description={t(DESCRIPTIONS[outcome], { receiver: receiver.toLowerCase() })}
      button={{
        label: t(
          outcome === 'success'
            ? 'saving_kafi_request_result.back_to_flexible_saving'
            : 'saving_kafi_request_result.order_detail',
        ),
        accessibilityLabel: 'go-on',
        onPress: onPressBottomCTA,
      }}
      onClose={handleClose}
      testIDScreen={ID}
    >
      <WFacts
        facts={[
          received !== undefined && [t('saving_kafi_request_result.received'), inDong(received)],
          [
            t('saving_kafi_request_result.product_name'),
            transaction?.contract?.product?.name ?? productName ?? '--',
          ],
          [t('saving_kafi_request_result.code'), id?.slice(-8).toUpperCase() ?? '--'],
          [
            t('saving_kafi_request_result.created_date'),
            formatDate(transaction?.created_at ?? createdDate) || '--',
          ],
          [t('saving_kafi_request_result.receive_source'), isKnown ? receiver : '--'],
        ]}
      />
    </WResultScreen>
  );
};
