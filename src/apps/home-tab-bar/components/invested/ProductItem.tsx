import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, getWidth, Image, Text, TouchArea, WPlaceholder, WTag } from '@/libs/ui';
import type { Shortcut } from '../../logic/shortcuts';

/** Four tiles stand in a row. */
export const SHORTCUT_WIDTH = getWidth(100) / 4.2;
const PICTURE = 48;

interface ProductItemProps {
  product: Shortcut;
  onPress: (product: Shortcut) => void;
}

/** Keeps the place of a shortcut that may come. */
export const ProductPlaceholder = () => (
  <Center width={SHORTCUT_WIDTH} alignSelf="flex-start" gap={11}>
    <WPlaceholder width={PICTURE} height={PICTURE} radius={16} />
    <WPlaceholder width={PICTURE} height={12} />
  </Center>
);

/** The shortcut to a product. */
export const ProductItem = ({ product, onPress }: ProductItemProps) => {
  const { tx } = useTranslation();
  return (
    <TouchArea
      testID={`home_screen.shortcut_${product.type}.touch_area`}
      width={SHORTCUT_WIDTH}
      alignItems="center"
      onPress={() => onPress(product)}
    >
      <Box>
        <Image
          source={{ uri: product.image }}
          width={PICTURE}
          height={PICTURE}
          borderRadius={16}
          useFastImage
        />
        {product.tag ? (
          <Box position="absolute" top={-8} left={PICTURE / 2}>
            <WTag
              label={tx(product.tag)}
              uppercase={false}
              numberOfLines={1}
              linearColors={[themeColors.destructive]}
            />
          </Box>
        ) : null}
      </Box>
      <Text size={12} lineHeight={18} semiBold textAlign="center" marginTop={8} numberOfLines={2}>
        {tx(product.title_shorthand)}
      </Text>
    </TouchArea>
  );
};
