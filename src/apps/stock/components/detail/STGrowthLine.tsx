import { CaretLeftIcon } from 'phosphor-react-native/src/icons/CaretLeft';
import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { formatStockPrice } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, STText } from '@/libs/ui';

export interface STGrowthLineProps {
  /** In dong. */
  averageTargetPrice?: number | null;
  latestPrice?: number | null;
  /** In percent. */
  expectation?: number | null;
}

const TIP_WIDTH = 120;

/** A price with its name, over a point of the line. */
const Tip = ({ label, price }: { label: string; price: number }) => (
  <Box position="absolute" bottom={10} left={-TIP_WIDTH / 2} width={TIP_WIDTH} alignItems="center">
    <Box
      paddingHorizontal={8}
      paddingVertical={4}
      borderRadius={8}
      alignItems="center"
      backgroundColor={themeColors.text100}
    >
      <STText size={12} lineHeight={16} color={themeColors.background700}>
        {label}
      </STText>
      <STText bold size={12} lineHeight={16} color={themeColors.background700}>
        {formatStockPrice(price)}
      </STText>
    </Box>
    <Box style={styles.triangle} borderTopColor={themeColors.text100} />
  </Box>
);

const Dot = ({ color }: { color: string }) => (
  <Box
    position="absolute"
    top={-2}
    left={-4}
    width={8}
    height={8}
    borderRadius={4}
    borderWidth={1}
    borderColor={color}
    backgroundColor={themeColors.white}
  />
);

const GROWING = {
  animationName: { from: { width: '5%' }, to: { width: '100%' } },
  animationDuration: 1500,
  animationTimingFunction: 'ease-in-out',
} as const;

const Segment = ({
  latest,
  target,
  expectation,
}: {
  latest: number;
  target: number;
  expectation: number;
}) => {
  const { t } = useTranslation();
  const falls = target < latest;
  const color = falls ? themeColors.destructiveText : themeColors.positive100;
  const Head = falls ? CaretLeftIcon : CaretRightIcon;
  const [start, end] = falls ? (['right', 'left'] as const) : (['left', 'right'] as const);
  return (
    <Box
      alignSelf="center"
      width={`${Math.min(Math.max(Math.abs(expectation), 25), 80)}%`}
      minWidth={104}
      height={4}
    >
      <Animated.View
        style={[
          styles.line,
          { [start]: 0, backgroundColor: color, alignItems: falls ? 'flex-start' : 'flex-end' },
          GROWING,
        ]}
      >
        <Box marginHorizontal={-4}>
          <Head size={14} weight="bold" color={color} />
        </Box>
      </Animated.View>
      <Box style={[styles.point, { [start]: 0 }]}>
        <Dot color={color} />
        <Tip label={t('stock.st_latest_price')} price={latest} />
      </Box>
      <Box style={[styles.point, { [end]: 0 }]}>
        <Tip label={t('stock.st_valuation')} price={target} />
      </Box>
    </Box>
  );
};

/** A line from a stock's latest price to what analysts think it is worth. */
export const STGrowthLine = ({ averageTargetPrice, latestPrice, expectation }: STGrowthLineProps) => {
  const { t } = useTranslation();
  const isKnown = averageTargetPrice && latestPrice && expectation;
  return (
    <Box marginTop={64} height={4} borderRadius={2} backgroundColor={themeColors.text10} style={styles.track}>
      {!isKnown ? null : averageTargetPrice === latestPrice ? (
        <Box style={[styles.point, { left: '50%' }]}>
          <Dot color={themeColors.text100} />
          <Tip label={`${t('stock.st_latest_price')} = ${t('stock.st_valuation')}`} price={latestPrice} />
        </Box>
      ) : (
        <Segment latest={latestPrice} target={averageTargetPrice} expectation={expectation} />
      )}
    </Box>
  );
};

const styles = StyleSheet.create({
  track: { width: '100%' },
  line: { position: 'absolute', top: 0, width: '100%', height: 4, borderRadius: 2, justifyContent: 'center' },
  point: { position: 'absolute', top: 0, width: 0, height: 4 },
  triangle: {
    width: 0,
    height: 0,
    borderLeftWidth: 5,
    borderRightWidth: 5,
    borderTopWidth: 6,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
