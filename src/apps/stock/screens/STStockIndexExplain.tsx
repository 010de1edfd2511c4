import { useTranslation } from '@/core/texts';
import {
  Box,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  STCollapsibleSection,
  STHeader,
  STSafeAreaView,
  STText,
} from '@/libs/ui';

const FIGURES = ['pe', 'pb', 'average_trading_vol', 'market_cap', 'dividend_rate'] as const;

/** What the key figures of a stock mean. */
export const STStockIndexExplain = () => {
  const { t } = useTranslation();
  return (
    <STSafeAreaView edges={['top', 'left', 'right']}>
      <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
        <STHeader
          title={t('stock.stock_index_explain.title')}
          titleSize={18}
          backId="st_stock_index_explain_back"
        />
      </Box>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: 80 }}
      >
        {FIGURES.map((figure, index) => (
          <STCollapsibleSection
            key={figure}
            title={t(`stock.stock_index_explain.${figure}`)}
            defaultOpen={index === 0}
            {...(index === FIGURES.length - 1 && { borderBottomWidth: 0 })}
          >
            <STText>{t(`stock.stock_index_explain.${figure}_explain`)}</STText>
          </STCollapsibleSection>
        ))}
      </ScrollView>
    </STSafeAreaView>
  );
};
