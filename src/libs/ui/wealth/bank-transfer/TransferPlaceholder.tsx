import { Box } from '../../atoms/Box';
import { WPlaceholder } from '../info/WPlaceholder';

/** Stands in the place of an order that is being read: its amount, the ways to pay and the code. */
export const TransferPlaceholder = () => (
  <Box gap={12}>
    <WPlaceholder width="35%" />
    <WPlaceholder width="60%" height={34} />
    <WPlaceholder width="50%" height={12} />
    <Box flexDirection="row" gap={48} paddingHorizontal={24} paddingVertical={16}>
      <Box flex={1}>
        <WPlaceholder />
      </Box>
      <Box flex={1}>
        <WPlaceholder />
      </Box>
    </Box>
    <Box alignItems="center" gap={16}>
      <WPlaceholder width="55%" />
      <WPlaceholder width={136} height={136} radius={12} />
      <WPlaceholder height={48} radius={24} />
    </Box>
  </Box>
);
