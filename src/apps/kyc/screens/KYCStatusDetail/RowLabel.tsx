import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { ActivityIndicator } from 'react-native';
import { themeColors } from '@/core/theme';
import { generateTestProps } from '@/core/utils';
import { Box, Text, TouchArea } from '@/libs/ui';

interface RowLabelProps {
  label: string;
  value?: string;
  valueColor?: string;
  testIDScreen: string;
  accessibilityLabel: string;
  /** The column that gets the wider share. */
  variant?: 'equal' | 'left' | 'right';
  loading?: boolean;
  onPress?: () => void;
}

const WIDE = 1.5;

/** A fact: what it is on the left, what it says on the right. */
export const RowLabel = ({
  label,
  value,
  valueColor = themeColors.text100,
  testIDScreen,
  accessibilityLabel,
  variant = 'equal',
  loading,
  onPress,
}: RowLabelProps) => {
  const id = `${testIDScreen}.row_label_${accessibilityLabel}`;
  return (
    <Box {...generateTestProps(`${id}_wrapper.box`)} flexDirection="row" gap={12} paddingVertical={12}>
      <Box {...generateTestProps(`${id}_title_wrapper.box`)} flex={variant === 'left' ? WIDE : 1}>
        <Text color={themeColors.text80} testID={`${id}_title.text`}>
          {label}
        </Text>
      </Box>
      <TouchArea
        testID={`${id}_value_wrapper.box`}
        label={label}
        accessibilityRole={onPress ? 'button' : 'none'}
        disabled={!onPress}
        isBusy={loading}
        flex={variant === 'right' ? WIDE : 1}
        flexDirection="row"
        alignItems="center"
        justifyContent="flex-end"
        gap={4}
        onPress={onPress}
      >
        {loading ? (
          <ActivityIndicator size="small" color={themeColors.primary100} />
        ) : (
          <Text bold textAlign="right" flexShrink={1} color={valueColor} testID={`${id}_value.text`}>
            {value}
          </Text>
        )}
        {onPress && !loading ? <CaretRightIcon size={14} color={valueColor} /> : null}
      </TouchArea>
    </Box>
  );
};
