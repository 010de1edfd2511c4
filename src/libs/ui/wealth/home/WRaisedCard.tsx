import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';

/** The card that stands out at the top of a page, for what the customer holds. */
export const WRaisedCard = ({ children }: { children: ReactNode }) => (
  <Box
    padding={20}
    borderRadius={20}
    backgroundColor={themeColors.cardBackground}
    shadowColor={themeColors.generalShadowColor}
    shadowOffset={{ width: 0, height: 8 }}
    shadowOpacity={0.08}
    shadowRadius={24}
    elevation={3}
  >
    {children}
  </Box>
);
