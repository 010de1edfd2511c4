import type { MfPartnerFund } from '@/core/state/slices/openROVOV';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN, type ReadState } from '@/core/utils';
import { Box, Text, WListState, WMFDCAssetBrief, WPlaceholder } from '@/libs/ui';

interface PartnerFundBriefProps {
  fund?: MfPartnerFund;
  state: ReadState;
  onRetry: () => void;
  testIDScreen: string;
}

/** The fund that an order is for, and with whom it is placed. */
export const PartnerFundBrief = ({ fund, state, onRetry, testIDScreen }: PartnerFundBriefProps) => {
  const { t } = useTranslation();
  return (
    <Box marginBottom={20} gap={8}>
      {fund ? (
        <>
          <WMFDCAssetBrief
            issuerImage={fromCDN(fund.logo_url)}
            unitPrice={fund.nav ?? undefined}
            growthRate={fund.growth_one_year ?? undefined}
            testIDScreen={testIDScreen}
          />
          <Text size={12} lineHeight={18} color={themeColors.text60}>
            {t('mf_buy_input.trading_with_dc', { fund: fund.code ?? '' })}
          </Text>
        </>
      ) : (
        <WListState
          state={state}
          placeholder={<WPlaceholder height={72} radius={12} />}
          onRetry={onRetry}
          testIDScreen={testIDScreen}
        />
      )}
    </Box>
  );
};
