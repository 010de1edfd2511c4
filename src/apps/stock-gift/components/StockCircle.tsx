import { themeColors } from '@/core/theme';
import { Box, STStockLogo } from '@/libs/ui';

/** The logo of the stock that a gift becomes. */
export const StockCircle = ({ logo }: { logo: string }) => (
  <Box
    width={90}
    height={90}
    borderRadius={45}
    alignItems="center"
    justifyContent="center"
    backgroundColor={themeColors.white}
    style={{ boxShadow: '0 4px 16px rgba(0, 0, 0, 0.12)' }}
  >
    <STStockLogo logo={logo} size={72} />
  </Box>
);
