import { useWQuery } from '@/core/graphql';
import { useCloseScreen, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showFailure } from '@/core/toast';
import { Box, NavigationBar, SCREEN_PADDING_HORIZONTAL, ScrollView, WPlaceholderDetail } from '@/libs/ui';
import { TS_TRANSACTION } from '../../api/transactions';
import { ID, type LayoutProps } from './parts';
import { TSTransactionDefaultLayout } from './TSTransactionDefaultLayout';
import { TSTransactionReinvestLayout } from './TSTransactionReinvestLayout';
import { TSTransactionSettelmentLayout } from './TSTransactionSettelmentLayout';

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
  const { data, loading } = useWQuery(TS_TRANSACTION, {
    variables: { pid },
    onError: (error) => {
      showFailure(error);
      closeScreen();
    },
  });
  const transaction = data?.ts_transaction;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('ts_transaction_detail.title')} shadow={false} testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, paddingTop: 0 }}>
        {loading ? <WPlaceholderDetail /> : null}
        {transaction ? <Transaction data={transaction} /> : null}
      </ScrollView>
    </Box>
  );
};
