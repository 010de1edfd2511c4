import { WarningIcon } from 'phosphor-react-native/src/icons/Warning';
import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box, type BoxProps } from '../../atoms/Box';
import { Text } from '../../atoms/Text';

export interface WWarningBoxProps extends BoxProps {
  title?: string;
  text: string;
  /** In place of the warning sign. */
  icon?: ReactNode;
}

/** What a customer has to mind. */
export const WWarningBox = ({ title, text, icon, ...box }: WWarningBoxProps) => (
  <Box
    flexDirection="row"
    gap={12}
    padding={12}
    borderRadius={12}
    backgroundColor={themeColors.warningBoxBackgroundColor}
    {...box}
  >
    {icon ?? <WarningIcon size={20} color={themeColors.warning100} />}
    <Box flex={1}>
      {title ? <Text bold>{title}</Text> : null}
      <Text>{text}</Text>
    </Box>
  </Box>
);
