import { ClipboardTextIcon } from 'phosphor-react-native/src/icons/ClipboardText';
import { TagIcon } from 'phosphor-react-native/src/icons/Tag';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, Text, TouchArea } from '@/libs/ui';

const SHORTCUTS = [
  { label: 're_trading.manage', Icon: ClipboardTextIcon, screen: 'RETradingManagementScreen' },
  { label: 're_trading.sell', Icon: TagIcon, screen: 'RETradingInvestmentToSellScreen' },
] as const;

/** The ways to what the customer buys and sells. */
export const TradingHeader = ({ testIDScreen }: { testIDScreen: string }) => {
  const { t } = useTranslation();
  return (
    <Box
      flexDirection="row"
      paddingVertical={12}
      borderBottomWidth={1}
      borderBottomColor={themeColors.breakLine}
    >
      {SHORTCUTS.map(({ label, Icon, screen }) => (
        <TouchArea
          key={screen}
          testID={`${testIDScreen}.trading_header_${t(label)}.touch_area`}
          accessibilityLabel={t(label)}
          flex={1}
          alignItems="center"
          gap={6}
          onPress={() => navigate(screen)}
        >
          <Center width={44} height={44} borderRadius={12} backgroundColor={themeColors.primary10}>
            <Icon size={24} color={themeColors.primary100} />
          </Center>
          <Text semiBold size={12} lineHeight={18}>
            {t(label)}
          </Text>
        </TouchArea>
      ))}
    </Box>
  );
};
