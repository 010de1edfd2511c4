import { Box, type BoxProps } from '../atoms/Box';

export const HStack = (props: BoxProps) => (
  <Box flexDirection="row" justifyContent="space-between" alignItems="center" {...props} />
);
