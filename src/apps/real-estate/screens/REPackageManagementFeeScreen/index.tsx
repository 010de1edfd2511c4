import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { Box, NavigationBar, SCREEN_PADDING_HORIZONTAL, Text, WFacts } from '@/libs/ui';
import { yearlyRate } from '../../logic/rates';

const ID = 're_package_management_fee_screen';

/** The yearly fee that is due now, or was due last. */
export const REPackageManagementFeeScreen = () => {
  const { t } = useTranslation();
  const detail = useAppSelector(({ re }) => re.investmentPackageDetail);
  const fee = detail?.current_management_fee;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('re_package_management_fee.title')} testIDScreen={ID} />
      <Box padding={SCREEN_PADDING_HORIZONTAL} gap={12}>
        <Text bold size={16} lineHeight={24}>
          {t('re_package_detail.management_fee', { value: (fee?.index ?? 0) + 1 })}
        </Text>
        <WFacts
          facts={[
            [t('re_package_management_fee.schedule'), fee?.schedule],
            [t('re_package_management_fee.fee_rate'), yearlyRate(detail?.management_fee)],
            [t('re_package_management_fee.amount'), inDong(fee?.amount)],
            [
              t('re_package_management_fee.status'),
              fee?.status,
              fee?.isPaid ? themeColors.positive100 : themeColors.warning100,
            ],
          ]}
        />
      </Box>
    </Box>
  );
};
