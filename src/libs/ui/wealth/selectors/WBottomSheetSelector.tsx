import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useIsPremium } from '@/core/state';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { TouchArea, type TouchAreaProps } from '../../atoms/TouchArea';

export interface WBottomSheetSelectorProps extends Omit<TouchAreaProps, 'children' | 'style' | 'label'> {
  label?: string;
  placeholder?: string;
  /** The choice, drawn by the owner. */
  selectedItem?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  selectorStyle?: StyleProp<ViewStyle>;
  placeholderStyle?: StyleProp<TextStyle>;
  testIDScreen?: string;
}

/** A field that looks like a drop-down; its owner opens the sheet. */
export const WBottomSheetSelector = ({
  label,
  placeholder,
  selectedItem,
  containerStyle,
  selectorStyle,
  placeholderStyle,
  testIDScreen = '',
  ...touchArea
}: WBottomSheetSelectorProps) => {
  const isPremium = useIsPremium();
  return (
    <Box style={containerStyle}>
      {label ? <Text marginBottom={8}>{label}</Text> : null}
      <TouchArea
        testID={`${testIDScreen}.${touchArea.accessibilityLabel ?? ''}.touch_area`}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        minHeight={48}
        paddingHorizontal={16}
        borderRadius={8}
        borderWidth={1}
        borderColor={isPremium ? themeColors.transparent : themeColors.opulentBlue10}
        backgroundColor={isPremium ? themeColors.lead100 : themeColors.white}
        {...touchArea}
        style={selectorStyle}
      >
        {selectedItem ?? (
          <Text color={themeColors.text40} flexShrink={1} style={placeholderStyle}>
            {placeholder}
          </Text>
        )}
        <CaretDownIcon size={16} color={themeColors.text100} />
      </TouchArea>
    </Box>
  );
};
