import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';
import { themeColors } from '@/core/theme';
import { Text } from './Text';
import { TouchArea, type TouchAreaProps } from './TouchArea';

export interface SelectProps extends Omit<TouchAreaProps, 'children'> {
  /** The text of what is chosen. */
  value?: string;
  placeholder?: string;
}

/** A field that shows a choice; a press lets its owner offer the others. */
export const Select = ({ value, placeholder, ...others }: SelectProps) => (
  <TouchArea
    flexDirection="row"
    alignItems="center"
    justifyContent="space-between"
    height={48}
    paddingHorizontal={16}
    borderWidth={1}
    borderRadius={8}
    borderColor={themeColors.inputBorder}
    backgroundColor={themeColors.inputBackground}
    {...others}
  >
    <Text numberOfLines={1} flexShrink={1} color={value ? themeColors.text100 : themeColors.text40}>
      {value || placeholder}
    </Text>
    <CaretDownIcon size={16} color={themeColors.text60} />
  </TouchArea>
);
