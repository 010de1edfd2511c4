import { ArrowRightIcon } from 'phosphor-react-native/src/icons/ArrowRight';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { STText, Box, TouchArea } from '@/libs/ui';

/** The way to what is kept of an account that has ended. */
export const TerminationCard = () => {
  const { t } = useTranslation();
  return (
    <TouchArea
      accessibilityLabel="see-termination-reports"
      gap={4}
      padding={16}
      borderRadius={16}
      backgroundColor={themeColors.surfacePrimary}
      onPress={() => navigate('STTerminationReports')}
    >
      <STText bold>{t('stock.main_portfolio.termination_reports.title')}</STText>
      <STText>{t('stock.main_portfolio.termination_reports.description')}</STText>
      <Box flexDirection="row" alignItems="center" justifyContent="flex-end" gap={4}>
        <STText semiBold color={themeColors.primary100}>
          {t('stock.main_portfolio.termination_reports.cta')}
        </STText>
        <ArrowRightIcon size={16} color={themeColors.primary100} />
      </Box>
    </TouchArea>
  );
};
