import { Box, type BoxProps } from '../atoms/Box';

export const Center = (props: BoxProps) => <Box {...props} alignItems="center" justifyContent="center" />;
