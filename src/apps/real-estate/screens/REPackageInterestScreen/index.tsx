import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { Box, NavigationBar, SCREEN_PADDING_HORIZONTAL, Text, WFacts } from '@/libs/ui';
import { originalPaid } from '../../logic/prices';
import { yearlyRate } from '../../logic/rates';

const ID = 're_package_interest_screen';

/** What a package earns. */
export const REPackageInterestScreen = () => {
  const { t } = useTranslation();
  const detail = useAppSelector(({ re }) => re.investmentPackageDetail);
  // Shares of which only some were sold go on earning.
  const isOver =
    detail?.interest_amount === 0 &&
    !!detail.transactions?.some(({ description }) => description === 'receive_profit');
  const original = detail && originalPaid(detail);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('re_package_interest.title')} testIDScreen={ID} />
      <WFacts
        margin={SCREEN_PADDING_HORIZONTAL}
        facts={[
          [
            t('re_package_interest.profit_commit'),
            yearlyRate(detail?.profit_commit),
            themeColors.positive100,
          ],
          [t('re_package_interest.interest_amount'), inDong(detail?.interest_amount)],
          [t('re_package_interest.interest_amount_term_end'), inDong(detail?.interest_amount_term_end)],
        ]}
      />
      <Box marginHorizontal={SCREEN_PADDING_HORIZONTAL} gap={8}>
        {original ? <Text color={themeColors.text70}>{t('re_package_interest.on_original')}</Text> : null}
        <Text color={themeColors.text70}>
          {t(isOver ? 're_package_interest.all_paid' : 're_package_interest.when_paid')}
        </Text>
      </Box>
    </Box>
  );
};
