import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useBackHandler } from '@/core/hooks';
import { useWayOut } from '@/core/navigation';
import { roundLogoOf, useStockDetailBasicInfo } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Center,
  CloseButton,
  ScrollView,
  STButton,
  STCheckSuccess,
  STRowLabel,
  STSafeAreaView,
  STStockLogo,
  STText,
  STTooltipLayout,
  STWarningBox,
  MessageText,
} from '@/libs/ui';
import { closeResult, gotoPortfolio } from '../logic/leaveResult';
import { describeResult, type OrderResult as Result } from '../logic/result';

/** How much of the tick's picture is free below the tick. */
const BELOW_TICK = 0.3;

/** The stock's logo, under a tick when the order went well. */
const Hero = ({ logo, isDone }: { logo: string; isDone: boolean }) => {
  const { width } = useWindowDimensions();
  const size = width / 2;
  return (
    <Center minHeight={width / 4}>
      {isDone ? <STCheckSuccess size={size} /> : null}
      <Center
        width={64}
        height={64}
        borderRadius={32}
        backgroundColor={themeColors.white}
        style={{ boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)', marginTop: isDone ? 4 - size * BELOW_TICK : 0 }}
      >
        <STStockLogo logo={logo} size={56} />
      </Center>
    </Center>
  );
};

/** What has become of an order, and where to go from there. */
export const OrderResult = (result: Result) => {
  const { t } = useTranslation();
  const { stockCode = '', logo, fromScreen } = result;
  const { stands, isBuy, isBroker, title, headline, rows, warning } = describeResult(result);
  const [isExplained, setIsExplained] = useState(false);
  const { stockInfo, getStockDetailBasicInfo } = useStockDetailBasicInfo();
  useEffect(
    () => void getStockDetailBasicInfo({ variables: { stock_code: stockCode } }),
    [getStockDetailBasicInfo, stockCode],
  );
  const wayOut = useWayOut();
  const close = () => void wayOut(() => closeResult(stockCode));
  useBackHandler(close);

  const picture = logo || stockInfo?.logo || roundLogoOf(stockCode);
  return (
    <STSafeAreaView>
      <ScrollView contentContainerStyle={{ padding: 24, gap: 12 }}>
        {fromScreen === 'StockDetailLiteScreen' ? null : (
          <CloseButton size={24} alignSelf="flex-start" onPress={close} />
        )}
        <Hero logo={picture} isDone={stands === 'filled' || stands === 'sent'} />
        <MessageText
          role="heading"
          bold
          size={16}
          lineHeight={24}
          textAlign="center"
          color={themeColors.text100}
        >
          {t(title)}
        </MessageText>
        <STText bold size={32} lineHeight={40} textAlign="center" color={themeColors.primary100}>
          {headline}
        </STText>
        <Box paddingHorizontal={16} borderRadius={16} backgroundColor={themeColors.primary5}>
          {rows.map((row) => (
            <STRowLabel
              key={row.label}
              label={t(row.label)}
              value={row.value}
              isTooltip={row.isExplained}
              openTooltip={() => setIsExplained(true)}
              tooltipId="show-tool-tip"
            />
          ))}
        </Box>
        {warning ? <STWarningBox content={t(warning)} /> : null}
      </ScrollView>
      <Box padding={24} paddingTop={12}>
        <STButton
          title={t('stock.order_success.see_portfolio')}
          accessibilityLabel="see-portfolio"
          onPress={() => wayOut(() => gotoPortfolio(isBroker))}
        />
      </Box>
      <STTooltipLayout
        visible={isExplained}
        title={t(isBuy ? 'stock.order_success.buy_frs_in_gtc' : 'stock.order_success.sell_frs_in_gtc')}
        description={t(
          isBuy
            ? 'stock.order_success.buy_frs_in_gtc_tooltip'
            : 'stock.order_success.sell_frs_in_gtc_tooltip',
        )}
        onClose={() => setIsExplained(false)}
      />
    </STSafeAreaView>
  );
};
