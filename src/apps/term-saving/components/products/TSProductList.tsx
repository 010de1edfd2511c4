import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';
import { useEffect, useRef } from 'react';
import type { SavingProductInfo } from '@/apps/savings/state';
import { setScrolling, store } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLatest } from '@/core/utils';
import {
  BottomSheet,
  BottomSheetScrollView,
  Box,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TouchArea,
  type BottomSheetRef,
} from '@/libs/ui';
import { MAX_ITEM_HEIGHT_QUANTITY } from '../../constants';
import { useOfferedProducts } from '../../logic/products';
import { ProductTag } from './ProductTag';
import { TSExpandProductListItem } from './TSExpandProductListItem';
import { usePeriodLabel } from './usePeriodLabel';

/** In days; the term that is proposed. */
const DEFAULT_TERM = 90;

interface TSProductListProps {
  selectedProduct?: SavingProductInfo;
  onChangeProduct: (product: SavingProductInfo) => void;
  testIDScreen?: string;
}

/** Proposes a product while none is chosen; what the customer has chosen stands. */
const useProposal = ({ selectedProduct, onChangeProduct }: TSProductListProps) => {
  const products = useOfferedProducts();
  const propose = useLatest(() => {
    if (selectedProduct) return;
    const proposed = products.find(({ duration }) => duration === DEFAULT_TERM);
    if (proposed) onChangeProduct(proposed);
  });
  useEffect(() => propose.current(), [products, propose]);
  return products;
};

/** The chosen term; a press opens the list of all. */
export const TSProductList = (props: TSProductListProps) => {
  const { selectedProduct, onChangeProduct, testIDScreen = '' } = props;
  const { t } = useTranslation();
  const products = useProposal(props);
  const labelOf = usePeriodLabel();
  const sheet = useRef<BottomSheetRef>(null);
  const tenths = Math.min(products.length + 1, MAX_ITEM_HEIGHT_QUANTITY);
  const select = (product: SavingProductInfo) => {
    onChangeProduct(product);
    sheet.current?.close();
  };
  return (
    <Box marginBottom={20}>
      <Text marginBottom={8}>{t('saving_input_screen.choose_period')}</Text>
      {selectedProduct ? (
        <TouchArea
          testID={`${testIDScreen}.choose_period.touch_area`}
          label={t('saving_input_screen.choose_period')}
          flexDirection="row"
          alignItems="center"
          height={56}
          paddingHorizontal={16}
          borderWidth={1}
          borderRadius={8}
          borderColor={themeColors.inputBorder}
          backgroundColor={themeColors.inputBackground}
          onPress={() => sheet.current?.present()}
        >
          <Box flex={1} flexDirection="row" alignItems="center" gap={8}>
            <Text bold>{labelOf(selectedProduct)}</Text>
            <ProductTag product={selectedProduct} />
          </Box>
          <CaretDownIcon size={16} color={themeColors.text60} />
        </TouchArea>
      ) : null}
      <BottomSheet ref={sheet} snapPoints={[`${tenths * 10}%`]}>
        <Text bold size={18} lineHeight={26} textAlign="center" marginTop={12} marginBottom={12}>
          {t('saving_input_screen.choose_period')}
        </Text>
        <BottomSheetScrollView
          contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: 32 }}
          onScrollBeginDrag={() => store.dispatch(setScrolling(true))}
          onScrollEndDrag={() => store.dispatch(setScrolling(false))}
        >
          {products.map((product) => (
            <TSExpandProductListItem
              key={product.pid}
              label={labelOf(product)}
              data={product}
              selectedProduct={selectedProduct}
              onSelectItem={select}
              testIDScreen={testIDScreen}
            />
          ))}
        </BottomSheetScrollView>
      </BottomSheet>
    </Box>
  );
};
