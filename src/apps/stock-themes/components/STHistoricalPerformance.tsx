import { CaretLeftIcon } from 'phosphor-react-native/src/icons/CaretLeft';
import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { InfoIcon } from 'phosphor-react-native/src/icons/Info';
import { useMemo, useState } from 'react';
import { THEME_RISK, type STThemeRisk } from '@/core/constants/stock';
import { useDisclosure, useFocusedRead } from '@/core/hooks';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  RichText,
  STTabbarItem,
  STText,
  STTooltipLayout,
  TouchArea,
  WListState,
  WPlaceholder,
} from '@/libs/ui';
import { getBasketPerformance, getHistoricalData, type Theme, type ThemeBasket } from '../api/theme';
import { holdsStocks } from '../logic/basketOrder';
import { basketPerformanceOf, performancesOf } from '../logic/performance';
import { PerformanceChart } from './PerformanceChart';
import { SectionTitle } from './SectionTitle';

const BASKET = { key: 'basket', title: 'stock.theme_detail.historical_performance.your_basket' } as const;
const TABS = [
  { key: 'theme', title: 'stock.theme_detail.historical_performance.theme_performance_label' },
  { key: 'backTest', title: 'stock.theme_detail.historical_performance.back_test_label' },
] as const;

/** How much the prices in the basket may move. */
const STRisk = ({ riskType }: { riskType: STThemeRisk }) => {
  const { t, tx } = useTranslation();
  const { isVisible, onShow, onHide } = useDisclosure();
  const { state, text } = THEME_RISK[riskType];
  const { backgroundColor, color } = themeColors[state];
  return (
    <>
      <TouchArea
        accessibilityLabel="show-tool-tip"
        flexDirection="row"
        alignItems="center"
        alignSelf="center"
        gap={8}
        paddingHorizontal={16}
        paddingVertical={8}
        borderWidth={1}
        borderRadius={16}
        borderColor={color}
        backgroundColor={backgroundColor}
        onPress={onShow}
      >
        <STText semiBold color={color}>
          {tx(text)}
        </STText>
        <InfoIcon size={16} color={color} />
      </TouchArea>
      <STTooltipLayout
        visible={isVisible}
        title="stock.theme_detail.historical_performance.risk"
        renderDescription={() => (
          <RichText
            text={t('stock.theme_detail.historical_performance.risk_content').replace(/<br\s*\/?>/g, '\n')}
          />
        )}
        onClose={onHide}
      />
    </>
  );
};

interface TurnProps {
  to: 'previous' | 'next';
  isPossible: boolean;
  onPress: () => void;
}

const Turn = ({ to, isPossible, onPress }: TurnProps) => {
  const { t } = useTranslation();
  const Caret = to === 'next' ? CaretRightIcon : CaretLeftIcon;
  if (!isPossible) return <Box width={32} />;
  return (
    <TouchArea
      accessibilityLabel={`${to}-chart`}
      spokenLabel={t(`stock.theme_detail.historical_performance.${to}`)}
      padding={4}
      onPress={onPress}
    >
      <Caret size={24} color={themeColors.primary100} />
    </TouchArea>
  );
};

interface STSlideTabbarProps {
  routes: readonly { title: TextKey }[];
  currentIndex: number;
  onBack: () => void;
  onNext: () => void;
}

/** One title at a time, where there is no room for all of them. */
const STSlideTabbar = ({ routes, currentIndex, onBack, onNext }: STSlideTabbarProps) => {
  const { tx } = useTranslation();
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between">
      <Turn to="previous" isPossible={currentIndex > 0} onPress={onBack} />
      <STText semiBold color={themeColors.primary100}>
        {tx(routes[currentIndex]!.title)}
      </STText>
      <Turn to="next" isPossible={currentIndex < routes.length - 1} onPress={onNext} />
    </Box>
  );
};

interface STHistoricalPerformanceProps {
  theme: Theme;
  basket?: { basket?: ThemeBasket | null };
}

/** How the theme has done, and the customer's basket of it. */
export const STHistoricalPerformance = ({ theme, basket }: STHistoricalPerformanceProps) => {
  const { t } = useTranslation();
  const isHeld = !!theme.subscription && holdsStocks(theme, basket) !== false;
  const tested = useFocusedRead(() => getHistoricalData(theme.id ?? ''));
  const own = useFocusedRead(() => getBasketPerformance(theme.id ?? ''), { about: isHeld ? theme.id : null });
  const series = useMemo(
    () => ({
      ...(tested.data && performancesOf(tested.data)),
      basket: own.data && basketPerformanceOf(own.data.chart),
    }),
    [tested.data, own.data],
  );
  const tabs = isHeld ? [BASKET, ...TABS] : TABS;
  // Whoever has bought the basket sees its own chart first.
  const [chosen, setChosen] = useState({ isHeld, index: 0 });
  const index = chosen.isHeld === isHeld ? chosen.index : 0;
  const choose = (position: number) => setChosen({ isHeld, index: position });
  const tab = tabs[index]!;
  const shown = series[tab.key];
  const { state, retry } = tab.key === 'basket' ? own : tested;
  return (
    <Box gap={12} marginBottom={32}>
      <SectionTitle>{t('stock.theme_detail.historical_performance.title')}</SectionTitle>
      {shown ? (
        <PerformanceChart
          key={tab.key}
          {...shown}
          sourceTitle={t('stock.theme_detail.historical_performance.theme_line_explain', {
            theme: theme.name ?? '',
          })}
          targetTitle={t('stock.theme_detail.historical_performance.vnindex_line_explain')}
        />
      ) : (
        <WListState
          state={state}
          what={t('stock.theme_detail.historical_performance.what')}
          placeholder={<WPlaceholder width="100%" height={220} />}
          onRetry={retry}
          testIDScreen="theme_performance"
        />
      )}
      {isHeld ? (
        <STSlideTabbar
          routes={tabs}
          currentIndex={index}
          onBack={() => choose(index - 1)}
          onNext={() => choose(index + 1)}
        />
      ) : (
        <Box flexDirection="row" justifyContent="center" gap={8}>
          {tabs.map(({ key, title }, position) => (
            <STTabbarItem
              key={key}
              label={title}
              isSelected={position === index}
              onPress={() => choose(position)}
            />
          ))}
        </Box>
      )}
      {theme.risk_assessment && theme.risk_assessment in THEME_RISK ? (
        <STRisk riskType={theme.risk_assessment as STThemeRisk} />
      ) : null}
    </Box>
  );
};
