import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { Text } from '../atoms/Text';
import { TouchArea, type TouchAreaProps } from '../atoms/TouchArea';
import { HStack } from '../molecules/HStack';

/** What an order's row says, line by line. */
export interface OrderWords {
  title: string;
  /** What a unit cost. */
  badge?: string;
  amount: string;
  left: string;
  right: string;
  /** The order came to nothing. */
  isLost?: boolean;
}

export interface FundOrderRowProps extends Omit<TouchAreaProps, 'children'> {
  isSell: boolean;
  words: OrderWords;
}

/** An order for a fund: a dot tells a buy from a sale. */
export const FundOrderRow = ({ isSell, words, ...card }: FundOrderRowProps) => {
  const { title, badge, amount, left, right, isLost } = words;
  const small = { size: 12, lineHeight: 18, color: themeColors.text60 };
  return (
    <TouchArea
      label={title}
      padding={12}
      borderRadius={12}
      borderWidth={1}
      borderColor={themeColors.primary10}
      backgroundColor={themeColors.cardBackground}
      {...card}
    >
      <HStack gap={8}>
        <Box flex={1} flexDirection="row" alignItems="center" gap={8}>
          <Box
            width={12}
            height={12}
            borderRadius={6}
            backgroundColor={isSell ? themeColors.destructive80 : themeColors.primary100}
          />
          <Text bold numberOfLines={1} flexShrink={1}>
            {title}
          </Text>
          {badge ? (
            <Box paddingHorizontal={6} borderRadius={4} backgroundColor={themeColors.primary10}>
              <Text size={12} lineHeight={18} color={themeColors.primary100}>
                {badge}
              </Text>
            </Box>
          ) : null}
        </Box>
        <Text bold>{amount}</Text>
      </HStack>
      <HStack gap={8} marginTop={4}>
        <Text flex={1} {...small}>
          {left}
        </Text>
        <Text {...small} color={isLost ? themeColors.destructiveText : small.color}>
          {right}
        </Text>
      </HStack>
    </TouchArea>
  );
};
