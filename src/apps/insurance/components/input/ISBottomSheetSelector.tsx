import { themeColors } from '@/core/theme';
import { Text, WBottomSheetSelector } from '@/libs/ui';

interface ISBottomSheetSelectorProps {
  title: string;
  placeholder: string;
  value?: string | null;
  disabled?: boolean;
  onPress: () => void;
}

/** A field that opens a chooser. */
export const ISBottomSheetSelector = ({
  title,
  placeholder,
  value,
  disabled,
  onPress,
}: ISBottomSheetSelectorProps) => (
  <WBottomSheetSelector
    label={title}
    placeholder={placeholder}
    selectedItem={
      value ? (
        <Text flex={1} numberOfLines={1} color={disabled ? themeColors.text40 : undefined}>
          {value}
        </Text>
      ) : undefined
    }
    disabled={disabled}
    accessibilityLabel={title}
    onPress={onPress}
  />
);
