import { useState } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { WTabBar } from '@/libs/ui';
import {
  useLoadedDataInEvaluationTabListener,
  useLoadedDataInValuationTabListener,
  type TabReport,
} from '../../api/tabs';

const TABBAR_ROUTE = [
  { key: 'overall', title: 'stock.stock_detail.overall' },
  { key: 'evaluation', title: 'stock.stock_detail.evaluation' },
  { key: 'valuation', title: 'stock.stock_detail.valuation' },
] as const;
type TabKey = (typeof TABBAR_ROUTE)[number]['key'];

export interface STTabbarProps {
  code: string;
  current: number;
  onPress: (index: number) => void;
}

/**
 * The tabs but those that are known to have nothing to show; the current one stays in any case. Nothing while the first
 * one is alone.
 */
export const STTabbar = ({ code, current, onPress }: STTabbarProps) => {
  const { t } = useTranslation();
  const [hasData, setHasData] = useState<Partial<Record<TabKey, boolean>>>({});
  const listenFor = (key: TabKey) => (report: TabReport) => {
    if (report.code === code) setHasData((known) => ({ ...known, [key]: report.hasData }));
  };
  useLoadedDataInEvaluationTabListener(listenFor('evaluation'));
  useLoadedDataInValuationTabListener(listenFor('valuation'));

  const shown = TABBAR_ROUTE.map((tab, index) => ({ ...tab, index })).filter(
    ({ key, index }) => hasData[key] !== false || index === current,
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
