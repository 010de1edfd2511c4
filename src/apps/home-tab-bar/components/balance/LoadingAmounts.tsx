import { themeColors } from '@/core/theme';
import { Box } from '@/libs/ui';

/** Stands in the place of the two amounts until the first ones arrive. */
export const LoadingAmounts = ({ testID }: { testID?: string }) => (
  <Box marginTop={8} gap={8} testID={testID}>
    {(['60%', '40%'] as const).map((width) => (
      <Box key={width} width={width} height={24} borderRadius={12} backgroundColor={themeColors.text4} />
    ))}
  </Box>
);
