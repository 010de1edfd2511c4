import { themeColors } from '@/core/theme';
import { Box, Text, type BoxProps } from '@/libs/ui';

interface HeaderBoxProps extends BoxProps {
  label: string;
  value: string;
  valueColor?: string;
}

/** A figure on the dark header. */
export const HeaderBox = ({ label, value, valueColor = themeColors.white, ...box }: HeaderBoxProps) => (
  <Box
    alignItems="center"
    justifyContent="center"
    padding={12}
    borderRadius={12}
    borderWidth={1}
    borderColor="rgba(255, 255, 255, 0.3)"
    backgroundColor="rgba(255, 255, 255, 0.12)"
    {...box}
  >
    <Text size={12} lineHeight={18} textAlign="center" color={themeColors.white}>
      {label}
    </Text>
    <Text bold size={18} lineHeight={26} numberOfLines={1} adjustsFontSizeToFit color={valueColor}>
      {value}
    </Text>
  </Box>
);
