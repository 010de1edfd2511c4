import { useEffect } from 'react';
import { DocumentPath, useSubscriberDocument } from '../cloud';
import { useLatest } from '../utils/useLatest';

/** An amount that a new customer can begin with. */
export interface AmountChoice {
  order: number;
  /** In whole dong. */
  amount: number;
  /** A text's key, or nothing. */
  tag: string;
  default_option?: boolean;
}

export const AMOUNTS: AmountChoice[] = [
  { order: 0, amount: 500_000, tag: '' },
  { order: 1, amount: 2_000_000, tag: '' },
  { order: 2, amount: 5_000_000, tag: 'onboarding_deposit_amount.popular', default_option: true },
  { order: 3, amount: 10_000_000, tag: '' },
];

/** Reports the amount that is chosen in advance, each time another list is there. */
export const useDefaultAmount = (choices: readonly AmountChoice[], onChoose: (amount: number) => void) => {
  const report = useLatest(onChoose);
  useEffect(() => {
    const preselected = choices.find(({ default_option }) => default_option);
    if (preselected) report.current(preselected.amount);
  }, [choices, report]);
};

/** A term product that new customers are offered. */
interface OfferedTerm {
  id: string;
  is_popular?: boolean;
  is_promotion?: boolean;
}

export interface OnboardingConfig {
  fs_suggest_amounts: AmountChoice[];
  ts_suggest_amounts: AmountChoice[];
  mf_suggest_amounts: AmountChoice[];
  ts_products: OfferedTerm[];
  /** The class of funds, and the product, that are marked as popular. */
  mf_investment_strategy: string;
  quick_product_suggestion: string;
}

export const useOnboardingConfig = () =>
  useSubscriberDocument<OnboardingConfig>(DocumentPath.config_onboarding).data;

/** The amounts that the configuration suggests for a product, or the app's own. */
export const useSuggestedAmounts = (product: 'fs' | 'ts' | 'mf') => {
  const configured = useOnboardingConfig()[`${product}_suggest_amounts`];
  return configured?.length ? configured : AMOUNTS;
};
