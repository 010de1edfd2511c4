import { navigate, useRouteParams } from '@/core/navigation';
import { useUserBankInfo } from '@/core/session';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Button, NavigationBar, SCREEN_PADDING_HORIZONTAL, WTextInput } from '@/libs/ui';

const ID = 'update_bank_done_screen';

export const UpdateBankDoneScreen = () => {
  const { t } = useTranslation();
  const { fromScreen } = useRouteParams('UpdateBankDoneScreen');
  const bank = useUserBankInfo();
  const lines = [
    [t('update_bank.bank'), bank?.bank_name, 'bank_name'],
    [t('update_bank.account_number'), bank?.account_number, 'account_number'],
    [t('update_bank.account_owner'), bank?.account_owner, 'account_owner'],
  ] as const;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('update_bank.title')} testIDScreen={ID} />
      <Box padding={SCREEN_PADDING_HORIZONTAL} gap={16}>
        {lines.map(([label, value, name]) => (
          <WTextInput
            key={name}
            bold
            editable={false}
            label={label}
            value={value ?? ''}
            accessibilityLabel={name}
            testIDScreen={ID}
          />
        ))}
        <Button
          label={t('withdraw_conditions.update')}
          accessibilityLabel="update_bank"
          testIDScreen={ID}
          onPress={() => navigate('UpdateBankScreen', { fromScreen })}
        />
      </Box>
    </Box>
  );
};
