import { EmptyFolder } from '@/assets/images/EmptyFolder';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Button, Center, Text } from '@/libs/ui';

/** For customers without flexible savings. */
export const OverviewEmptyState = () => {
  const { t } = useTranslation();
  return (
    <Center paddingVertical={32}>
      <EmptyFolder />
      <Text marginTop={12} marginBottom={20} textAlign="center" color={themeColors.text60}>
        {t('fs_detail.no_fs_account')}
      </Text>
      <Button
        alignSelf="stretch"
        label={t('fs_detail.saving')}
        accessibilityLabel="do_saving"
        onPress={() => navigate('FSDepositInputScreen')}
      />
    </Center>
  );
};
