/*
 * Reads one transaction by the id in the route and shows it in the layout that fits its
 * description. Until the first result is there a placeholder stands in; if that first read finds
 * nothing, the failure is shown and the screen closes. As long as the transaction counts as under
 * way, useWhile is given retry to read it again.
 */
import { useLazyWQuery } from '@/core/graphql';
import { useFocusedRead, useWhile } from '@/core/hooks';
import { useCloseScreen, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showFailure } from '@/core/toast';
import { Box, NavigationBar, SCREEN_PADDING_HORIZONTAL, ScrollView, WPlaceholderDetail } from '@/libs/ui';
import { TS_TRANSACTION } from '../../api/transactions';
import { isUnderWay } from '../../logic/movements';
import { ID, type LayoutProps } from './parts';
import { TSTransactionDefaultLayout } from './TSTransactionDefaultLayout';
import { TSTransactionReinvestLayout } from './TSTransactionReinvestLayout';
import { TSTransactionSettelmentLayout } from './TSTransactionSettelmentLayout';

/**
 * The description alone picks the layout. A missing or unfamiliar one falls through to the
 * default, so the screen has something to show for each transaction.
 */
const Transaction = ({ data }: LayoutProps) => {
  if (data.description === 'settlement') return <TSTransactionSettelmentLayout data={data} />;
  if (data.description === 'reinvest') return <TSTransactionReinvestLayout data={data} />;
  return <TSTransactionDefaultLayout data={data} />;
};

/** One movement of the customer's term savings. */
export const TSTransactionDetailScreen = () => {
  const { id: pid } = useRouteParams('TSTransactionDetailScreen');
  const { t } = useTranslation();
  const closeScreen = useCloseScreen();
  const [ask] = useLazyWQuery(TS_TRANSACTION);
  // The callback reads transaction, which this same statement declares, so it may run only after
  // the hook has returned.
  const { data: transaction, retry } = useFocusedRead(async () => {
    const { data, error } = await ask({ variables: { pid } });
    const found = data?.ts_transaction;
    // Both conditions matter: a repeated read that finds nothing must not close a screen that
    // already shows a transaction.
    if (!found && !transaction) {
      showFailure(error);
      closeScreen();
    }
    return found;
  });
  // Called before anything has been read too, so isUnderWay has to cope with undefined.
  useWhile(isUnderWay(transaction), retry);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('ts_transaction_detail.title')} shadow={false} testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, paddingTop: 0 }}>
        {transaction ? <Transaction data={transaction} /> : <WPlaceholderDetail />}
      </ScrollView>
    </Box>
  );
};
