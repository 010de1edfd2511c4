import { themeColors } from '@/core/theme';
import { Box, type BoxProps } from '../atoms/Box';
import { Text } from '../atoms/Text';
import { TouchArea } from '../atoms/TouchArea';

const PERCENTAGES = [25, 50, 75, 100];

export interface MFPercentSuggestionBarProps extends BoxProps {
  onPress: (percent: number) => void;
}

/** Quarters of what the customer holds. */
export const MFPercentSuggestionBar = ({ onPress, ...row }: MFPercentSuggestionBarProps) => (
  <Box flexDirection="row" gap={8} {...row}>
    {PERCENTAGES.map((percent) => (
      <TouchArea
        key={percent}
        accessibilityLabel={`percent_${percent}`}
        label={`${percent}%`}
        flex={1}
        height={36}
        borderRadius={18}
        alignItems="center"
        justifyContent="center"
        backgroundColor={themeColors.primary10}
        onPress={() => onPress(percent)}
      >
        <Text bold color={themeColors.primary100}>
          {`${percent}%`}
        </Text>
      </TouchArea>
    ))}
  </Box>
);
