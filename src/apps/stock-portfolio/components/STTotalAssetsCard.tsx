import { EyeIcon } from 'phosphor-react-native/src/icons/Eye';
import { EyeSlashIcon } from 'phosphor-react-native/src/icons/EyeSlash';
import { HIDDEN, useHideBalance } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, STButton, STText, TouchArea } from '@/libs/ui';
import { asDong } from '../logic/figures';
import { GrowthText } from './GrowthText';

interface STTotalAssetsCardProps {
  /** Missing while nobody knows them. */
  totalBalance?: number | null;
  growthValue?: number | null;
  /** What the total leaves out. */
  note?: string | false;
  onDeposit?: () => void;
}

/** What the customer has in stocks, what it has won or lost, and the eye that hides all amounts. */
export const STTotalAssetsCard = ({ totalBalance, growthValue, note, onDeposit }: STTotalAssetsCardProps) => {
  const { t } = useTranslation();
  const { isHidden, toggleHideBalance } = useHideBalance();
  const Eye = isHidden ? EyeSlashIcon : EyeIcon;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap={12}
      padding={16}
      borderRadius={16}
      backgroundColor={themeColors.surfacePrimary}
    >
      <Box flex={1}>
        <Box flexDirection="row" alignItems="center" gap={8}>
          <STText bold>{t('stock.main_portfolio.asset_total')}</STText>
          <TouchArea
            accessibilityLabel="eye-portfolio"
            spokenLabel={t(isHidden ? 'stock.main_portfolio.show' : 'stock.main_portfolio.hide')}
            onPress={toggleHideBalance}
          >
            <Eye size={18} color={themeColors.text60} />
          </TouchArea>
        </Box>
        <STText
          bold
          size={24}
          lineHeight={32}
          numberOfLines={1}
          adjustsFontSizeToFit
          color={themeColors.primary100}
          testID="stock_portfolio.total_assets.text"
        >
          {isHidden ? `${HIDDEN} đ` : asDong(totalBalance)}
        </STText>
        <GrowthText growth={growthValue} isHidden={isHidden} />
        {note ? (
          <STText size={12} lineHeight={16} color={themeColors.text100}>
            {note}
          </STText>
        ) : null}
      </Box>
      {onDeposit && (
        <STButton
          title={t('stock.main_portfolio.deposit')}
          accessibilityLabel="deposit"
          width="auto"
          paddingHorizontal={20}
          paddingVertical={8}
          onPress={onDeposit}
        />
      )}
    </Box>
  );
};
