import { CompletedConversionIcon } from '@/assets/images/CompletedConversionIcon';
import { navigate } from '@/core/navigation';
import { usePartnerAccount, useRodizoLoginRequest } from '@/core/securities';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { setStartRodizoOpenAccountFrom } from '@/core/state/slices/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Center, STButton, STText } from '@/libs/ui';

/** Goes where the customer's account at the partner can show what has arrived. */
const useShowResult = () => {
  const dispatch = useAppDispatch();
  const { custodyCode, hasRodizoAccount, needsLogin } = usePartnerAccount();
  const { openRodizoLoginWebView } = useRodizoLoginRequest();
  return () => {
    if (!hasRodizoAccount) return navigate('STRodizoTransferAssetAccountScreen');
    if (!needsLogin) return navigate('STTransferStockSelectionScreen');
    dispatch(setStartRodizoOpenAccountFrom('STRodizoTransferAssetAccountScreen'));
    return openRodizoLoginWebView({ custodyCode, from: 'STFRSPortfolioProportion' });
  };
};

/** All shares have moved to the partner. */
export const STCompletedConversionView = () => {
  const { t } = useTranslation();
  const onGoToConversionResult = useShowResult();
  const isOff = useAppSelector(({ stock }) => stock.disabledStockFeatures.disableFRSConversion);
  if (isOff) return null;
  return (
    <Center gap={16} paddingTop={32}>
      <CompletedConversionIcon width={160} height={160} />
      <STText size={16} lineHeight={24} textAlign="center" color={themeColors.text60}>
        {t('stock.portfolio_proportion_tab.frs_portfolio_conversion_completed')}
      </STText>
      <STButton
        title={t('stock.portfolio_proportion_tab.frs_portfolio_conversion_view_result')}
        maxWidth={200}
        onPress={onGoToConversionResult}
      />
    </Center>
  );
};
