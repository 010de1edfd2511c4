import { useState } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { WTabBar } from '@/libs/ui';
import { useLoadedDataInEvaluationTabListener, useLoadedDataInValuationTabListener } from '../../api/tabs';

const TABBAR_ROUTE = [
  { key: 'overall', title: 'stock.stock_detail.overall' },
  { key: 'evaluation', title: 'stock.stock_detail.evaluation' },
  { key: 'valuation', title: 'stock.stock_detail.valuation' },
] as const;

export interface STTabbarProps {
  code: string;
  current: number;
  onPress: (index: number) => void;
}

/** The tabs that have anything to show, and the current one in any case. Nothing while the first one is alone. */
export const STTabbar = ({ code, current, onPress }: STTabbarProps) => {
  const { t } = useTranslation();
  const [hasData, setHasData] = useState({ overall: true, evaluation: false, valuation: false });
  const listenFor = (key: keyof typeof hasData) => (report: { code: string; hasData: boolean }) => {
    if (report.code === code) setHasData((known) => ({ ...known, [key]: report.hasData }));
  };
  useLoadedDataInEvaluationTabListener(listenFor('evaluation'));
  useLoadedDataInValuationTabListener(listenFor('valuation'));

  const shown = TABBAR_ROUTE.map((tab, index) => ({ ...tab, index })).filter(
    ({ key, index }) => hasData[key] || index === current,
  );
  if (shown.length < 2) return null;
  return (
    <WTabBar
      slideTab
      navigationState={{
        index: shown.findIndex(({ index }) => index === current),
        routes: shown.map(({ key, title }) => ({ key, title: t(title), id: `st_tab_${key}` })),
      }}
      setIndex={(place) => onPress(shown[place]!.index)}
      labelStyle={{ color: themeColors.text100 }}
      activeLabelStyle={{ color: themeColors.primary100 }}
    />
  );
};
