import { useWQuery, type ResultOf } from '@/core/graphql';
import { navigate, popToTop, replaceSteps, useRouteParams } from '@/core/navigation';
import { useSavingContract } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { formatDate, inDong, readStateOf } from '@/core/utils';
import {
  MaveloCircleIcon,
  WFacts,
  WListState,
  WPlaceholderDetail,
  WResultScreen,
  WTransactionSupport,
} from '@/libs/ui';
import { GS_TRANSACTION_RESULT } from '../../api/transactions';

const ID = 'gs_transaction_result_screen';

type Deposit = NonNullable<ResultOf<typeof GS_TRANSACTION_RESULT>['gs_transaction']>;

/** Money may still wait for the service contract, or for the server: that is no failure. */
const statusOf = ({ status }: Deposit) => {
  if (status === 'success') return 'success';
  return ['new', 'pending', 'processing'].includes(status ?? '') ? 'pending' : 'failed';
};

const Receipt = ({ deposit }: { deposit: Deposit }) => {
  const { t } = useTranslation();
  const isDone = deposit.status === 'success';
  const isFromSavings = deposit.paymentMethod === 'flexible_savings';
  return (
    <>
      <WFacts
        facts={[
          [t('common.product'), deposit.account?.group?.campaign?.name],
          [t('transaction.transaction_date'), formatDate(deposit.createdAt)],
          [t('transaction.transaction_id'), deposit.code],
          [
            t('transaction.transaction_method'),
            t(isFromSavings ? 'saving_product_item.flexible_saving' : 'saving_product_item.reward_only'),
          ],
        ]}
        copied={isDone ? undefined : deposit.code}
      />
      {isDone ? null : (
        <WTransactionSupport tapId="chat_with_mavelo" title={t('deposit.trouble_label')} testIDScreen={ID} />
      )}
    </>
  );
};

/** What became of a deposit that needed no transfer. */
export const GSTransactionResultScreen = () => {
  const { t } = useTranslation();
  const { pid = '' } = useRouteParams('GSTransactionResultScreen');
  const { shouldGoToContractFlow } = useSavingContract();
  const { data, loading, refetch } = useWQuery(GS_TRANSACTION_RESULT, { variables: { pid } });
  const deposit = data?.gs_transaction ?? undefined;
  const groupPid = deposit?.account?.group?.pid;
  const status = deposit && statusOf(deposit);
  const isFailed = status === 'failed';
  const text = status === 'pending' && !shouldGoToContractFlow ? 'processing' : status;
  const close = () => navigate('SavingPortfolioScreen');

  const goOn = () => {
    if (deposit && !isFailed && shouldGoToContractFlow) {
      popToTop();
      navigate('ContractIntroductionScreen', { fromScreen: 'GSHomeScreen' });
    } else if (groupPid) {
      replaceSteps(['GSTransactionResultScreen', 'GSDetailScreen'], 'GSDetailScreen', {
        groupPid,
        nextScreen: 'GSHomeScreen',
      });
    } else navigate('GSHomeScreen');
  };

  return (
    <WResultScreen
      status={status}
      logo={<MaveloCircleIcon width={56} height={56} />}
      title={text && t(`deposit.deposit_${text}`)}
      amount={inDong(deposit?.totalAmount)}
      button={{
        label: t(isFailed ? 'transaction.retry' : 'transaction.see_now'),
        accessibilityLabel: 'see_now',
        disabled: loading,
        onPress: goOn,
      }}
      onClose={close}
      closeTapId="close"
      testIDScreen={ID}
    >
      {deposit ? (
        <Receipt deposit={deposit} />
      ) : (
        <WListState
          state={readStateOf(deposit, loading)}
          what={t('deposit.this_deposit')}
          onRetry={() => void refetch()}
          placeholder={<WPlaceholderDetail isCentered />}
          testIDScreen={ID}
        />
      )}
    </WResultScreen>
  );
};
