import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber, inDong } from '@/core/utils';
import { Box, SCREEN_PADDING_HORIZONTAL, Text, TouchArea } from '@/libs/ui';
import type { WalletAccount } from '../../api/records';

interface ZLPSelectWithdrawalPackageProps {
  packages: readonly WalletAccount[];
  onPress: (chosen: WalletAccount) => void;
}

/** From which account a customer with several takes money. */
export const ZLPSelectWithdrawalPackage = ({ packages, onPress }: ZLPSelectWithdrawalPackageProps) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  return (
    <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingBottom={bottom + 16}>
      <Text bold size={16} lineHeight={24} marginTop={4} marginBottom={8}>
        {t('zlp_home.select_withdrawal_package.title')}
      </Text>
      {packages.map((account) => (
        <TouchArea
          key={account.pid}
          testID={`zlp_home_screen.select_withdraw_package_${account.pid}.touch_area`}
          flexDirection="row"
          alignItems="center"
          minHeight={66}
          onPress={() => onPress(account)}
        >
          <Box flex={1}>
            <Text semiBold>
              {t('zlp_home.select_withdrawal_package.package_title', {
                name: account.scheme?.name ?? '',
                interest_rate: formatNumber((account.scheme?.interestRate ?? 0) * 100),
              })}
            </Text>
            <Text color={themeColors.text70}>
              {t('zlp_home.select_withdrawal_package.available_amount', {
                amount: inDong(account.totalBalance),
              })}
            </Text>
          </Box>
          <CaretRightIcon size={16} color={themeColors.text60} />
        </TouchArea>
      ))}
    </Box>
  );
};
