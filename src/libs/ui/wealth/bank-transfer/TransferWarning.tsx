import { WarningIcon } from 'phosphor-react-native/src/icons/Warning';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';

/** What a customer has to mind before the transfer. */
export const TransferWarning = ({ text }: { text: string }) => (
  <Box
    flexDirection="row"
    gap={12}
    padding={12}
    borderRadius={12}
    backgroundColor={themeColors.warningBoxBackgroundColor}
  >
    <WarningIcon size={20} color={themeColors.warning100} />
    <Text flex={1}>{text}</Text>
  </Box>
);
