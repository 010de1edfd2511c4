import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';

/** A phone's screen, for what fills one. */
export const Phone = ({ children }: { children: ReactNode }) => (
  <Box
    width={390}
    height={760}
    marginHorizontal={-16}
    overflow="hidden"
    backgroundColor={themeColors.background700}
  >
    {children}
  </Box>
);
