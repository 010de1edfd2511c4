import type { ReadState } from '@/core/utils';
import { Box, WListState, WMFDCAssetBrief, WPlaceholder } from '@/libs/ui';

interface Brief {
  issuer?: { image?: string | null } | null;
  latest_unit_price?: { unit_price?: number | null } | null;
  growth_rates_by_months?: readonly { value?: number | null }[] | null;
}

interface WMFInputAssetBriefProps {
  mf?: Brief | null;
  state: ReadState;
  onRetry: () => unknown;
  testIDScreen: string;
}

/** The fund that an amount is typed for: its price, and its growth in a year. */
export const WMFInputAssetBrief = ({ mf, state, onRetry, testIDScreen }: WMFInputAssetBriefProps) => (
  <Box marginBottom={20}>
    {mf ? (
      <WMFDCAssetBrief
        issuerImage={mf.issuer?.image ?? ''}
        unitPrice={mf.latest_unit_price?.unit_price ?? undefined}
        growthRate={mf.growth_rates_by_months?.[11]?.value ?? undefined}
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
