import { HIDDEN } from '@/core/hooks';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { Box, HStack, Image, Text, TouchArea, WPlaceholder } from '@/libs/ui';
import type { LineType } from '../../logic/productLines';
import { useOpenHolding } from '../../logic/useOpenHolding';

interface ProductBalanceCardProps {
  type: LineType;
  icon: string;
  title: string;
  /** An amount in dong, or a ready text; nothing while it isn't known. */
  subtitle?: number | string;
  isLoading: boolean;
  hideBalance: boolean;
  disabled?: boolean;
  testIDScreen: string;
}

/** What the customer holds of one product, and the way to it. */
export const ProductBalanceCard = ({
  type,
  icon,
  title,
  subtitle,
  isLoading,
  hideBalance,
  disabled,
  testIDScreen,
}: ProductBalanceCardProps) => {
  const open = useOpenHolding();
  const amount = hideBalance ? HIDDEN : inDong(Number(subtitle));
  const text = typeof subtitle === 'number' ? amount : (subtitle ?? inDong());
  return (
    <TouchArea
      onPress={() => open(type)}
      disabled={disabled}
      accessibilityLabel={`portfolio-${type}`}
      testID={`${testIDScreen}.${type}_product_balance_card.touch_area`}
    >
      <HStack
        opacity={disabled ? 0.5 : 1}
        gap={12}
        padding={16}
        borderRadius={16}
        backgroundColor={themeColors.surfacePrimary}
      >
        <Image source={{ uri: icon }} width={40} height={40} useFastImage />
        <Box flex={1}>
          <Text color={themeColors.text60}>{title}</Text>
          {subtitle === undefined && isLoading ? (
            <Box paddingVertical={4}>
              <WPlaceholder width={120} />
            </Box>
          ) : (
            <Text bold size={16} lineHeight={24} testID={`${testIDScreen}.${type}_balance.text`}>
              {text}
            </Text>
          )}
        </Box>
      </HStack>
    </TouchArea>
  );
};
