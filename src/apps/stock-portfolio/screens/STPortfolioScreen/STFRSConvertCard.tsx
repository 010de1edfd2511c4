import { CaretDoubleRightIcon } from 'phosphor-react-native/src/icons/CaretDoubleRight';
import { MaveloRoundLogo } from '@/assets/icons/MaveloRoundLogo';
import { RodizoRoundLogo } from '@/assets/icons/RodizoRoundLogo';
import { DocumentPath, useQueryDocument, useSubscriberDocument } from '@/core/cloud';
import { useTransferFRSToRodizo } from '@/core/securities';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, STButton, STText, WPlaceholder } from '@/libs/ui';
import { useStockAccounts } from '../../logic/useStockAccounts';

interface Settings {
  show_convert_card: boolean;
}

/** Tells as soon as possible whether the card is wanted, and follows that. */
const useSettings = () => {
  const { data: first, isAwaited } = useQueryDocument<Settings>(DocumentPath.configs_stock_rodizo);
  const { data: latest } = useSubscriberDocument<Settings>(DocumentPath.configs_stock_rodizo);
  return { settings: Array.isArray(latest) ? first : latest, isAwaited: isAwaited && Array.isArray(latest) };
};

interface STFRSConvertCardProps {
  frsBalance?: number | null;
  isBalanceAwaited: boolean;
}

/** With the description in two lines. */
const USUAL_HEIGHT = 200;

/** The offer to move the own account's assets to the partner. */
export const STFRSConvertCard = ({ frsBalance = 0, isBalanceAwaited }: STFRSConvertCardProps) => {
  const { t } = useTranslation();
  const { isOwnActive } = useStockAccounts();
  const { settings, isAwaited } = useSettings();
  const isOff = useAppSelector(({ stock }) => stock.disabledStockFeatures.disableFRSConversion);
  const { requestTransferFRSToRodizo, isRequesting } = useTransferFRSToRodizo();
  if (isOff || !isOwnActive || !(settings.show_convert_card || isAwaited)) return null;
  // The customer's money stands below: it would be pushed away under the finger.
  if (isBalanceAwaited || (isAwaited && frsBalance))
    return <WPlaceholder height={USUAL_HEIGHT} radius={16} />;
  if (!frsBalance) return null;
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
