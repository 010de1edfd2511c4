import { formatStockPrice } from '@/core/stock/numbers';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { STText } from '../STText';
import { colorOfLevel, largestVolume, type DepthLevel, type MarketDepth } from './depth';
import type { DayPrices } from './STPriceIndex';

export interface STMarketDeptProps extends DayPrices {
  data: MarketDepth;
}

const Small = ({ children, isPrice }: { children?: string; isPrice?: boolean }) => (
  <Box paddingHorizontal={isPrice ? 8 : 0}>
    <STText size={12} lineHeight={20}>
      {children}
    </STText>
  </Box>
);

interface SideProps {
  /** Volumes stand outside, prices in the middle. */
  volumeTitle: string;
  priceTitle: string;
  levels: readonly DepthLevel[];
  isBuying?: boolean;
  most: number;
  day: DayPrices;
}

const Side = ({ volumeTitle, priceTitle, levels, isBuying, most, day }: SideProps) => {
  const row = {
    flexDirection: isBuying ? 'row' : 'row-reverse',
    justifyContent: 'space-between',
    alignItems: 'center',
    height: 20,
  } as const;
  return (
    <Box flex={1} gap={16}>
      <Box {...row}>
        <Small>{volumeTitle}</Small>
        <Small isPrice>{priceTitle}</Small>
      </Box>
      {levels.map(([price, volume], index) => (
        <Box key={index} {...row}>
          {volume ? (
            <Box
              position="absolute"
              {...(isBuying ? { right: 0 } : { left: 0 })}
              width={`${(volume / most) * 50}%`}
              height={20}
              borderRadius={10}
              backgroundColor={colorOfLevel(price, day)}
            />
          ) : null}
          <Small>{typeof volume === 'number' ? `${volume / 1000}K` : ''}</Small>
          <Small isPrice>{price ? formatStockPrice(price) : ''}</Small>
        </Box>
      ))}
    </Box>
  );
};

/** How many shares are wanted and offered at the best prices. */
export const STMarketDept = ({ data, ...day }: STMarketDeptProps) => {
  const { t } = useTranslation();
  const most = largestVolume(data);
  return (
    <Box
      flexDirection="row"
      gap={8}
      padding={16}
      borderRadius={16}
      backgroundColor={themeColors.surfacePrimary}
    >
      <Side
        isBuying
        volumeTitle={t('stock.market_dept.buy_volume')}
        priceTitle={t('stock.market_dept.buy_price')}
        levels={data.buy}
        most={most}
        day={day}
      />
      <Side
        volumeTitle={t('stock.market_dept.sell_volume')}
        priceTitle={t('stock.market_dept.sell_price')}
        levels={data.sell}
        most={most}
        day={day}
      />
    </Box>
  );
};
