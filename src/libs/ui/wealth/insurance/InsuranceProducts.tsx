import { useInsuranceProducts, type InsurancePlanOffer } from '@/core/insurance';
import { useTranslation } from '@/core/texts';
import { Box } from '../../atoms/Box';
import { WListState } from '../info/WListState';
import { WPlaceholderCards } from '../info/WPlaceholder';
import { WUnread } from '../info/WUnread';
import { ProductCard } from './ProductCard';

interface InsuranceProductsProps {
  onChoose: (offer: InsurancePlanOffer) => void;
  testIDScreen: string;
}

/** Every plan on sale, one card for each insurer that offers it. */
export const InsuranceProducts = ({ onChoose, testIDScreen }: InsuranceProductsProps) => {
  const { t } = useTranslation();
  const { products, state, retry } = useInsuranceProducts();
  const what = t('insurance.products_screen.plans');
  if (!products.length) {
    return (
      <WListState
        state={state}
        what={what}
        emptyMessage={t('insurance.products_screen.no_plans')}
        onRetry={retry}
        placeholder={<WPlaceholderCards height={260} count={2} />}
        testIDScreen={testIDScreen}
      />
    );
  }
  return (
    <Box gap={16}>
      {products.map(({ id, offer, card }) => (
        <ProductCard key={id} {...card} onPress={() => onChoose(offer)} />
      ))}
      {/* Some may be missing. */}
      {state === 'failed' ? <WUnread what={what} onRetry={retry} testIDScreen={testIDScreen} /> : null}
    </Box>
  );
};
