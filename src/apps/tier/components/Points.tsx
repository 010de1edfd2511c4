import { StarIcon } from 'phosphor-react-native/src/icons/Star';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { HStack, Text, type TextProps } from '@/libs/ui';

interface PointsProps extends Omit<TextProps, 'children'> {
  /** Two dashes until it is known. */
  points?: number | null;
}

/** Points with their star. */
export const Points = ({ points, size = 16, ...text }: PointsProps) => (
  <HStack justifyContent="flex-start" alignItems="center" gap={4}>
    <Text bold size={size} lineHeight={size * 1.4} {...text}>
      {points === undefined || points === null ? '--' : formatNumber(points)}
    </Text>
    <StarIcon size={size} weight="fill" color={themeColors.warning100} />
  </HStack>
);
