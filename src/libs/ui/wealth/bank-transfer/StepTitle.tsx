import { CaretDownIcon } from 'phosphor-react-native/src/icons/CaretDown';
import { CaretUpIcon } from 'phosphor-react-native/src/icons/CaretUp';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';

export interface StepTitleProps {
  /** A text's key. */
  title?: string;
  isActive?: boolean;
  /** A thin line above. */
  border?: boolean;
}

/** The header of one step of a payment by QR code. */
export const StepTitle = ({ title = '', isActive = false, border = true }: StepTitleProps) => {
  const { tx } = useTranslation();
  const Caret = isActive ? CaretUpIcon : CaretDownIcon;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap={12}
      paddingVertical={16}
      borderTopWidth={border ? 1 : 0}
      borderTopColor={themeColors.breakLine}
    >
      <Text bold size={16} lineHeight={24} flex={1}>
        {title ? tx(title) : ''}
      </Text>
      <Caret size={16} color={themeColors.text60} />
    </Box>
  );
};
