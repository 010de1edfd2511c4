import { Box, getWidth } from '@/libs/ui';
import { useShortcuts } from '../../logic/shortcuts';
import { useProductPress } from '../../logic/useProductPress';
import { ProductItem, ProductPlaceholder, SHORTCUT_WIDTH } from './ProductItem';

/** Four tiles must fit however a phone rounds their width: the margins leave them a point more. */
const MARGIN = (getWidth(100) - 4 * SHORTCUT_WIDTH - 1) / 2;

/** The grid of products that the customer can reach. */
export const Shortcuts = ({ isHideKafiProduct }: { isHideKafiProduct: boolean }) => {
  const { handleProductPress } = useProductPress();
  return (
    <Box flexDirection="row" flexWrap="wrap" rowGap={20} paddingVertical={24} marginHorizontal={MARGIN}>
      {useShortcuts(isHideKafiProduct).map((product) =>
        product.isAwaited ? (
          <ProductPlaceholder key={product.type} />
        ) : (
          <ProductItem key={product.type} product={product} onPress={handleProductPress} />
        ),
      )}
    </Box>
  );
};
