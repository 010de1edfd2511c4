import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, type BoxProps } from '../../atoms/Box';
import { Text } from '../../atoms/Text';

export interface WMFClassProps extends BoxProps {
  /** "etf", "high_growth", "balanced" or "safe". */
  mfClass: string;
  testIDScreen?: string;
}

const colourOf = (mfClass: string) => {
  if (mfClass === 'etf') return themeColors.purple;
  if (mfClass === 'high_growth') return themeColors.positive100;
  return mfClass === 'safe' ? themeColors.warning100 : themeColors.primary100;
};

/** The class of a fund. */
export const WMFClass = ({ mfClass, accessibilityLabel = '', testIDScreen = '', ...pill }: WMFClassProps) => {
  const { tx } = useTranslation();
  const colour = colourOf(mfClass);
  const id = `${testIDScreen}.mf_class_${accessibilityLabel}`;
  return (
    <Box
      testID={`${id}_wrapper.box`}
      alignSelf="flex-start"
      paddingHorizontal={8}
      borderRadius={100}
      overflow="hidden"
      {...pill}
    >
      <Box position="absolute" top={0} bottom={0} left={0} right={0} opacity={0.1} backgroundColor={colour} />
      <Text
        semiBold
        size={10}
        lineHeight={16}
        textAlign="center"
        textTransform="uppercase"
        color={colour}
        testID={`${id}_class_name.text`}
      >
        {tx(`mutual_fund_class.${mfClass}`)}
      </Text>
    </Box>
  );
};
