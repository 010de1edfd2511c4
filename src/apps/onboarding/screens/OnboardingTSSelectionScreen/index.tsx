import { useState } from 'react';
import { useInterestRateString } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { WChoiceTile, WListState } from '@/libs/ui';
import { ChoicePage } from '../../components/ChoicePage';
import { CloseBar } from '../../components/CloseBar';
import { usePopularTag } from '../../logic/usePopularTag';
import { useOfferedProducts, type OfferedProduct } from './useOfferedProducts';

const ID = 'onboarding_ts_selection_screen';
const PROMOTION_COLORS = ['#DA20EA', '#FF5AF8'];

interface ProductTileProps {
  product: OfferedProduct;
  isChosen: boolean;
  onPress: () => void;
}

const ProductTile = ({ product, isChosen, onPress }: ProductTileProps) => {
  const { t, tx } = useTranslation();
  const { name = '', type, is_popular, is_promotion } = product;
  const popular = usePopularTag();
  const promotion = { label: t('onboarding_ts_selection.promotion'), colors: PROMOTION_COLORS };
  return (
    <WChoiceTile
      title={type === 'fs' ? tx(name) : name}
      tags={[...(is_popular ? [popular] : []), ...(is_promotion ? [promotion] : [])]}
      value={useInterestRateString(product.matureInterestRate?.interestRate)}
      isChosen={isChosen}
      onPress={onPress}
      testID={`${ID}.${product.pid}`}
    />
  );
};

const useGoOn = () => {
  const logEvent = useLogEvent();
  return ({ pid = '', type = 'ts', name }: OfferedProduct) => {
    logEvent('select_onboarding_item', {
      product_type: 'savings',
      savings_term: type === 'fs' ? 'no-term' : name,
    });
    navigate('OnboardingTSSuggestionScreen', { productPid: pid, productType: type });
  };
};

/** The savings that a new customer can begin with. */
export const OnboardingTSSelectionScreen = () => {
  const { t } = useTranslation();
  const goOn = useGoOn();
  const { products, isLoading, reload } = useOfferedProducts();
  const [chosen, setChosen] = useState<OfferedProduct>();
  return (
    <ChoicePage
      bar={<CloseBar testIDScreen={ID} />}
      title={t('onboarding_ts_selection.title')}
      hasChosen={!!chosen}
      onContinue={() => chosen && goOn(chosen)}
      testIDScreen={ID}
    >
      {products.map((product) => (
        <ProductTile
          key={product.pid}
          product={product}
          isChosen={product.pid === chosen?.pid}
          onPress={() => setChosen(product)}
        />
      ))}
      {products.length ? null : (
        <WListState state={isLoading ? 'loading' : 'failed'} onRetry={reload} testIDScreen={ID} />
      )}
    </ChoicePage>
  );
};
