import { themeColors } from '@/core/theme';
import { Box } from '@/libs/ui';
import { useShortcuts } from '../../logic/shortcuts';
import { useProductPress } from '../../logic/useProductPress';
import { ProductItem } from './ProductItem';

/** The grid of products that the customer can reach. */
export const Shortcuts = ({ isHideKafiProduct }: { isHideKafiProduct: boolean }) => {
  const { handleProductPress } = useProductPress();
  return (
    <Box
      flexDirection="row"
      flexWrap="wrap"
      justifyContent="center"
      rowGap={20}
      paddingVertical={24}
      borderBottomLeftRadius={24}
      borderBottomRightRadius={24}
      backgroundColor={themeColors.background700}
    >
      {useShortcuts(isHideKafiProduct).map((product) => (
        <ProductItem key={product.type} product={product} onPress={handleProductPress} />
      ))}
    </Box>
  );
};
