import { memo } from 'react';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { SupportedFontFamily } from '../../atoms/fontFamily';
import { getWidth } from '../../sizing';

const SCREEN = getWidth(100);

/** The texts below a chart, spread evenly across the screen. */
export const AreaChartAxisX = memo(({ xLabels }: { xLabels: readonly string[] }) => (
  <Box
    width={SCREEN}
    height={28}
    marginBottom={24}
    paddingHorizontal={12}
    flexDirection="row"
    alignItems="center"
  >
    {xLabels.map((label, index) => (
      <Box key={index} flex={1} alignItems="center">
        <Text useFontFamily={SupportedFontFamily.MULI} size={10} lineHeight={12}>
          {label}
        </Text>
      </Box>
    ))}
  </Box>
));
