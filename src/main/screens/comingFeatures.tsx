import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { Banknote } from '@/assets/drawings/Banknote';
import { Bulb } from '@/assets/drawings/Bulb';
import { Chart } from '@/assets/drawings/Chart';
import { Pie } from '@/assets/drawings/Pie';
import { scene } from '@/assets/icons/base/scene';
import { RETradingHintIcon } from '@/assets/icons/RETradingHintIcon';
import { ROUTE_GROUPS, type RouteName } from '@/core/navigation';
import type { TextKey } from '@/core/texts';

interface ComingFeature {
  name: TextKey;
  Picture: ComponentType<SvgProps>;
}

const advice: ComingFeature = {
  name: 'not_built_yet.advice',
  Picture: scene(() => <Bulb x={40} y={40} size={80} />),
};
const stocks: ComingFeature = {
  name: 'product_title_new.st',
  Picture: scene(() => <Chart x={38} y={40} size={84} />),
};

const FEATURES: Partial<Record<keyof typeof ROUTE_GROUPS, ComingFeature>> = {
  partnerSavings: {
    name: 'product_title_new.ka',
    Picture: scene(() => <Banknote x={34} y={36} size={92} />),
  },
  funds: { name: 'product_title_new.mf', Picture: scene(() => <Pie x={40} y={42} size={80} />) },
  stock: stocks,
  realEstate: { name: 'product_title_new.re', Picture: RETradingHintIcon },
  onboarding: advice,
  onboardingV2: advice,
};

const SINGLE: Partial<Record<RouteName, ComingFeature>> = {
  OnboardingMFCategoryScreen: FEATURES.funds,
  OnboardingStockCategoryScreen: stocks,
  SCLendingHomeScreen: FEATURES.partnerSavings,
  StockApp: stocks,
};

const OTHER: ComingFeature = { name: 'not_built_yet.this_feature', Picture: advice.Picture };

/** The feature that a screen belongs to. */
export const comingFeature = (route: string): ComingFeature => {
  const groups = Object.entries(ROUTE_GROUPS) as [keyof typeof ROUTE_GROUPS, readonly string[]][];
  const group = groups.find(([, routes]) => routes.includes(route))?.[0];
  return SINGLE[route as RouteName] ?? (group && FEATURES[group]) ?? OTHER;
};
