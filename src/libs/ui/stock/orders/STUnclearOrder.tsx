import { useTranslation } from '@/core/texts';
import { WUnclearResult } from '../../wealth/results/WUnclearResult';
import { STSafeAreaView } from '../frame/STSafeAreaView';

/** No answer came: the customer sees in the books what became of the order, and sends nothing a second time. */
export const STUnclearOrder = ({ title, onPress }: { title: string; onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <STSafeAreaView edges={['top']}>
      <WUnclearResult
        title={title}
        description={t('stock.unclear_order.description')}
        label={t('stock.unclear_order.see_orders')}
        accessibilityLabel="see_orders"
        testIDScreen="stock_order"
        onPress={onPress}
      />
    </STSafeAreaView>
  );
};
