import { formatStockPrice } from '@/core/stock';
import { themeColors } from '@/core/theme';
import { Box, getWidth, HStack, STStockLogo, STText, TouchArea } from '@/libs/ui';
import type { HotStock } from '../../api/discovery';
import { describeChange, PriceChange } from '../PriceChange';

/** The cards of a strip that goes on to the right: the next one shows its edge. */
export const CARD_WIDTH = getWidth(60);

export interface STCategoryItemCardProps extends Pick<HotStock, 'code' | 'name' | 'logo' | 'price_data'> {
  onPress: (code: string) => void;
}

export const STCategoryItemCard = ({ code, name, logo, price_data, onPress }: STCategoryItemCardProps) => {
  const isFall = (price_data?.percentage_change ?? 0) < 0;
  return (
    <TouchArea
      accessibilityLabel={`stock-${code}-in-hot-category`}
      label={code ?? ''}
      width={CARD_WIDTH}
      minHeight={CARD_WIDTH * 0.6}
      marginRight={16}
      borderRadius={16}
      overflow="hidden"
      justifyContent="space-between"
      backgroundColor={themeColors.surfacePrimary}
      onPress={() => onPress(code ?? '')}
    >
      <HStack alignItems="flex-start" gap={8} padding={16}>
        <Box flex={1}>
          <STText bold>{code}</STText>
          <STText size={12} lineHeight={16} numberOfLines={2}>
            {name}
          </STText>
        </Box>
        <STStockLogo logo={logo} />
      </HStack>
      <HStack
        paddingHorizontal={16}
        paddingVertical={8}
        gap={8}
        backgroundColor={isFall ? themeColors.destructive10 : themeColors.positive10}
      >
        <STText bold>{formatStockPrice(price_data?.latest_price)}</STText>
        <PriceChange isFall={isFall}>
          {describeChange(price_data?.change, price_data?.percentage_change)}
        </PriceChange>
      </HStack>
    </TouchArea>
  );
};
