import { Box } from '../../atoms/Box';
import { WPlaceholder } from '../info/WPlaceholder';

interface WPlaceholderAmountsProps {
  /** The height of the line with the total. */
  height?: number;
  testID?: string;
}

/** Stands in the place of a total and what it has earned until they arrive, as high as their two lines. */
export const WPlaceholderAmounts = ({ height = 40, testID }: WPlaceholderAmountsProps) => (
  <Box marginTop={4} testID={testID}>
    <Box height={height} justifyContent="center">
      <WPlaceholder width="60%" height={26} />
    </Box>
    <Box height={24} justifyContent="center">
      <WPlaceholder width="35%" />
    </Box>
  </Box>
);
