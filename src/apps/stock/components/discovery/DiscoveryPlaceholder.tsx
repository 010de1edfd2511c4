import { Box, WPlaceholder } from '@/libs/ui';
import { CARD_WIDTH } from './STCategoryItemCard';

const CHIPS = [
  [84, 104, 120],
  [112, 132, 90],
  [96, 88, 124],
];

const Strip = () => (
  <Box gap={16}>
    <WPlaceholder width="45%" height={24} />
    <Box flexDirection="row" gap={16} overflow="hidden">
      <WPlaceholder width={CARD_WIDTH} height={CARD_WIDTH * 0.6} radius={16} />
      <WPlaceholder width={CARD_WIDTH} height={CARD_WIDTH * 0.6} radius={16} />
    </Box>
  </Box>
);

/** The lists of stocks and the strips of cards, while they load. */
export const DiscoveryPlaceholder = () => (
  <Box gap={24}>
    <Box gap={12} paddingTop={16} overflow="hidden">
      {CHIPS.map((row, index) => (
        <Box key={index} flexDirection="row" gap={8}>
          {row.map((width) => (
            <WPlaceholder key={width} width={width} height={38} radius={19} />
          ))}
        </Box>
      ))}
    </Box>
    <Strip />
    <Strip />
  </Box>
);
