import { navigate } from '@/core/navigation';
import { useAppSelector, useIsPremium } from '@/core/state';
import { Box, shadowSmall, WSavingProductItem, type SavingVariant } from '@/libs/ui';

const LABELS = { fs: 'fs_saving_deposit', ts: 'ts_saving_deposit', gs: 'group_saving_deposit' } as const;
const HOMES = { fs: 'FSDetailScreen', ts: 'TSHomeScreen', gs: 'GSHomeScreen' } as const;

const openHome = (variant: SavingVariant) => navigate(HOMES[variant]);

const deposit = (variant: SavingVariant) => {
  if (variant === 'fs') navigate('FSDepositInputScreen');
  else navigate('TSSavingInputScreen', { quickFlow: true, source: 'saving_portfolio' });
};

const useHoldings = () => {
  const portfolio = useAppSelector((state) => state.portfolio);
  const isPremium = useIsPremium();
  const isOpen = useAppSelector((state) => state.gs.gsProductEnableFlag);
  // The premium look offers no groups, but what is saved in one stays within reach.
  const hasGroups = isOpen && (!isPremium || (portfolio?.group_savings_balance ?? 0) > 0);
  const flexible = {
    variant: 'fs',
    amount: portfolio?.savings_balance,
    interest: portfolio?.savings_temp_interest,
  } as const;
  const term = {
    variant: 'ts',
    amount: portfolio?.term_savings_balance,
    interest: portfolio?.term_savings_interest,
  } as const;
  const group = {
    variant: 'gs',
    amount: portfolio?.group_savings_balance,
    interest: portfolio?.group_savings_interest,
  } as const;
  return hasGroups ? [flexible, term, group] : [flexible, term];
};

/** One card for each kind of savings. */
export const Products = ({ testIDScreen }: { testIDScreen: string }) => (
  <Box gap={12}>
    {useHoldings().map(({ variant, amount, interest }) => (
      <WSavingProductItem
        key={variant}
        variant={variant}
        accessibilityLabel={LABELS[variant]}
        amount={amount ?? 0}
        temporaryInterest={interest ?? 0}
        extraLogParams={{ product_type: variant }}
        onCardPress={openHome}
        onPlusPress={variant === 'gs' ? undefined : deposit}
        testIDScreen={testIDScreen}
        {...shadowSmall}
      />
    ))}
  </Box>
);
