import { CaretDoubleRightIcon } from 'phosphor-react-native/src/icons/CaretDoubleRight';
import { MaveloRoundLogo } from '@/assets/icons/MaveloRoundLogo';
import { RodizoRoundLogo } from '@/assets/icons/RodizoRoundLogo';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { useTransferFRSToRodizo } from '@/core/securities';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, STButton, STText } from '@/libs/ui';
import { useStockAccounts } from '../../logic/useStockAccounts';

/** The offer to move the own account's assets to the partner. */
export const STFRSConvertCard = ({ frsBalance = 0 }: { frsBalance?: number | null }) => {
  const { t } = useTranslation();
  const { isOwnActive } = useStockAccounts();
  const { data } = useSubscriberDocument<{ show_convert_card: boolean }>(DocumentPath.configs_stock_rodizo);
  const isOff = useAppSelector(({ stock }) => stock.disabledStockFeatures.disableFRSConversion);
  const { requestTransferFRSToRodizo, isRequesting } = useTransferFRSToRodizo();
  const isOffered = !!data.show_convert_card && !isOff;
  if (!isOffered || !isOwnActive || !frsBalance) return null;
  return (
    <Box gap={12} padding={16} borderRadius={16} backgroundColor={themeColors.surfacePrimary}>
      <Box flexDirection="row" alignItems="center" gap={8}>
        <MaveloRoundLogo width={32} height={32} />
        <STText semiBold>{t('common.mavelo')}</STText>
        <Center width={24} height={24} borderRadius={12} backgroundColor={themeColors.background700}>
          <CaretDoubleRightIcon size={14} color={themeColors.primary100} />
        </Center>
        <RodizoRoundLogo width={32} height={32} />
        <STText semiBold>{t('stock.main_portfolio.rodizo')}</STText>
      </Box>
      <Box>
        <STText bold>{t('stock.frs_convert_card.title')}</STText>
        <STText>{t('stock.frs_convert_card.description')}</STText>
      </Box>
      <STButton
        title={t('stock.frs_convert_card.convert_asset')}
        accessibilityLabel="convert-asset"
        loading={isRequesting}
        onPress={() => void requestTransferFRSToRodizo('STPortfolioScreen')}
      />
    </Box>
  );
};
