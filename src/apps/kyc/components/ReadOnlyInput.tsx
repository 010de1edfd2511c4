import { CalendarBlankIcon } from 'phosphor-react-native/src/icons/CalendarBlank';
import { themeColors } from '@/core/theme';
import { Box, Text, TouchArea } from '@/libs/ui';

export interface ReadOnlyInputProps {
  label: string;
  value?: string;
  isError?: boolean;
  /** "date" adds a calendar. */
  type?: 'date';
  backgroundColor?: string;
  onPress?: () => void;
  accessibilityLabel?: string;
  testIDScreen?: string;
}

/** A value in the look of a field. */
export const ReadOnlyInput = ({
  label,
  value,
  isError,
  type,
  backgroundColor = themeColors.inputBackground,
  onPress,
  accessibilityLabel = '',
  testIDScreen = '',
}: ReadOnlyInputProps) => (
  <TouchArea
    testID={`${testIDScreen}.${accessibilityLabel}.touch_area`}
    // The value is the customer's: the event of the press names the field alone.
    label={label}
    accessibilityRole={onPress ? 'button' : 'none'}
    disabled={!onPress}
    onPress={onPress}
  >
    <Text marginBottom={8} color={themeColors.text80}>
      {label}
    </Text>
    <Box
      flexDirection="row"
      alignItems="center"
      minHeight={48}
      gap={8}
      paddingHorizontal={16}
      paddingVertical={12}
      borderWidth={1}
      borderRadius={8}
      borderColor={isError ? themeColors.destructive : themeColors.inputBorder}
      backgroundColor={backgroundColor}
    >
      <Text flex={1} size={16} lineHeight={24} testID={`${testIDScreen}.${accessibilityLabel}_value.text`}>
        {value || '--'}
      </Text>
      {type === 'date' ? <CalendarBlankIcon size={20} color={themeColors.text60} /> : null}
    </Box>
  </TouchArea>
);
