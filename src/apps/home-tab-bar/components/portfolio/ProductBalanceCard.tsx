import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { HStack, Image, Text, TouchArea, Box } from '@/libs/ui';
import type { LineType } from '../../logic/productLines';
import { useOpenHolding } from '../../logic/useOpenHolding';

interface ProductBalanceCardProps {
  type: LineType;
  icon: string;
  title: string;
  /** An amount in dong, or a ready text. */
  subtitle?: number | string;
  hideBalance: boolean;
  disabled?: boolean;
  testIDScreen: string;
}

const HIDDEN = '*** *** ***';

/** What the customer holds of one product, and the way to it. */
export const ProductBalanceCard = ({
  type,
  icon,
  title,
  subtitle = 0,
  hideBalance,
  disabled,
  testIDScreen,
}: ProductBalanceCardProps) => {
  const open = useOpenHolding();
  const isAmount = typeof subtitle === 'number';
  const amount = hideBalance ? HIDDEN : formatNumber(Number(subtitle), { showCurrency: true });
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
          <Text bold size={16} lineHeight={24} testID={`${testIDScreen}.${type}_balance.text`}>
            {isAmount ? amount : subtitle}
          </Text>
        </Box>
      </HStack>
    </TouchArea>
  );
};
