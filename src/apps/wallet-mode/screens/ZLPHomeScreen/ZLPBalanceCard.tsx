import { HIDDEN, useHideBalance } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import { Box, Center, Text, WHideSwitch } from '@/libs/ui';

/** What the customer has in the wallet mode, all together. */
export const ZLPBalanceCard = ({ totalBalance }: { totalBalance?: number }) => {
  const { t } = useTranslation();
  const { isHidden } = useHideBalance();
  return (
    <Center marginTop={16}>
      <Box flexDirection="row" alignItems="center" gap={12}>
        <Text color={themeColors.text60}>{t('zlp_home.total_balance')}</Text>
        <WHideSwitch
          showLabel={t('zlp_home.show_balance')}
          hideLabel={t('zlp_home.hide_balance')}
          testID="zlp_home_screen.hide-balance.touch_area"
        />
      </Box>
      <Text
        bold
        size={32}
        lineHeight={44}
        marginTop={4}
        numberOfLines={1}
        adjustsFontSizeToFit
        testID="zlp_home_screen.total_balance.text"
      >
        {isHidden && totalBalance !== undefined ? HIDDEN : inDong(totalBalance)}
      </Text>
    </Center>
  );
};
