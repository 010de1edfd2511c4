import { CircleIcon } from 'phosphor-react-native/src/icons/Circle';
import { themeColors } from '@/core/theme';
import { Box } from './Box';

/** A red dot in the top right corner of what holds it. */
export const UnreadDot = ({ borderColor }: { borderColor: string }) => (
  <Box position="absolute" top={0} right={0} borderWidth={1} borderRadius={12} borderColor={borderColor}>
    <CircleIcon weight="fill" size={12} color={themeColors.destructive} />
  </Box>
);
