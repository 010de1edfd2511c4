import type { Icon } from 'phosphor-react-native';
import { themeColors } from '@/core/theme';
import { Box, Center, HStack, Text, TouchArea, type TextProps } from '@/libs/ui';

interface StatsBoxProps extends Omit<TextProps, 'children' | 'onPress'> {
  icon: Icon;
  topLeft: string;
  topRight?: string;
  bottomLeft?: string;
  bottomRight?: string;
  accessibilityLabel: string;
  disabled?: boolean;
  onPress: () => void;
  testIDScreen: string;
}

/** One side of a package at a glance, and the way to all of it. */
export const StatsBox = (props: StatsBoxProps) => {
  const { icon: BoxIcon, topLeft, topRight, bottomLeft, bottomRight, accessibilityLabel, ...rest } = props;
  const { disabled, onPress, testIDScreen, ...text } = rest;
  const id = (part: string) => `${testIDScreen}.${part}stats_box_${accessibilityLabel}`;
  const second = { size: 12, lineHeight: 18, color: themeColors.text70 };
  return (
    <TouchArea
      testID={`${id('')}.touch_area`}
      accessibilityLabel={accessibilityLabel}
      flexDirection="row"
      alignItems="center"
      gap={12}
      paddingVertical={12}
      disabled={disabled}
      onPress={onPress}
    >
      <Center
        width={32}
        height={32}
        borderRadius={8}
        backgroundColor={themeColors.primary10}
        testID={`${id('icon_')}.icon`}
      >
        <BoxIcon size={18} color={themeColors.primary100} />
      </Center>
      <Box flex={1}>
        <HStack gap={8}>
          <Text bold flexShrink={1} testID={`${id('top_left_')}.text`}>
            {topLeft}
          </Text>
          <Text bold flexShrink={0} testID={`${id('top_right_')}.text`} {...text}>
            {topRight}
          </Text>
        </HStack>
        <HStack gap={8}>
          <Text {...second} testID={`${id('bottom_left_')}.text`}>
            {bottomLeft}
          </Text>
          <Text {...second} testID={`${id('bottom_right_')}.text`}>
            {bottomRight}
          </Text>
        </HStack>
      </Box>
    </TouchArea>
  );
};
