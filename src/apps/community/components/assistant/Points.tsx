import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, HStack, Text } from '@/libs/ui';

export interface Point {
  Icon: ComponentType<SvgProps>;
  text: TextKey;
}

/** A card of lines, each with its picture. */
export const Points = ({ points, isRuled = false }: { points: readonly Point[]; isRuled?: boolean }) => {
  const { t } = useTranslation();
  return (
    <Box paddingHorizontal={16} borderRadius={16} backgroundColor={themeColors.surfacePrimary}>
      {points.map(({ Icon, text }, index) => (
        <HStack
          key={text}
          alignItems="center"
          paddingVertical={12}
          borderTopWidth={isRuled && index > 0 ? 1 : 0}
          borderColor={themeColors.breakLine}
        >
          <Icon width={32} height={32} />
          <Text flex={1} marginLeft={12}>
            {t(text)}
          </Text>
        </HStack>
      ))}
    </Box>
  );
};
