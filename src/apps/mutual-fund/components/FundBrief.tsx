import type { ReadState } from '@/core/utils';
import { Box, WListState, WMFDCAssetBrief, WPlaceholder } from '@/libs/ui';

interface Brief {
  issuer?: { image?: string | null } | null;
  latest_unit_price?: { unit_price?: number | null } | null;
  growth_rates_by_months?: readonly { value?: number | null }[] | null;
}

interface FundBriefProps {
  fund?: Brief | null;
  state: ReadState;
  onRetry: () => unknown;
  testIDScreen: string;
}

/** The fund that an amount is typed for: its price, and its growth in a year. */
export const FundBrief = ({ fund, state, onRetry, testIDScreen }: FundBriefProps) => (
  <Box marginBottom={20}>
    {fund ? (
      <WMFDCAssetBrief
        issuerImage={fund.issuer?.image ?? ''}
        unitPrice={fund.latest_unit_price?.unit_price ?? undefined}
        growthRate={fund.growth_rates_by_months?.[11]?.value ?? undefined}
        decimalCount={2}
        testIDScreen={testIDScreen}
      />
    ) : (
      <WListState
        state={state}
        placeholder={<WPlaceholder height={72} radius={12} />}
        onRetry={() => void onRetry()}
        testIDScreen={testIDScreen}
      />
    )}
  </Box>
);
