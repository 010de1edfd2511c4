import { BuildingsIcon } from 'phosphor-react-native/src/icons/Buildings';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RETradingIcon } from '@/assets/icons/RETradingIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Text, TouchArea } from '@/libs/ui';

export const routes = [
  { key: 'trading_tab', title: 're_trading.trading_tab' },
  { key: 'main_tab', title: 're_trading.main_tab' },
] as const;

export type TabKey = (typeof routes)[number]['key'];

interface RETabBarProps {
  index: number;
  setIndex: (index: number) => void;
  testIDScreen: string;
}

/** The section's tabs, at the bottom. */
export const RETabBar = ({ index, setIndex, testIDScreen }: RETabBarProps) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  return (
    <Box
      flexDirection="row"
      paddingBottom={bottom}
      borderTopWidth={1}
      borderTopColor={themeColors.breakLine}
      backgroundColor={themeColors.background700}
    >
      {routes.map(({ key, title }, place) => {
        const color = place === index ? themeColors.primary100 : themeColors.text40;
        return (
          <TouchArea
            key={key}
            testID={`${testIDScreen}.${key}.touch_area`}
            accessibilityLabel={key}
            flex={1}
            alignItems="center"
            paddingVertical={8}
            gap={2}
            onPress={() => setIndex(place)}
          >
            {key === 'trading_tab' ? (
              <RETradingIcon color={color} />
            ) : (
              <BuildingsIcon size={24} color={color} />
            )}
            <Text semiBold size={12} lineHeight={18} color={color} testID={`${testIDScreen}.${key}.text`}>
              {t(title)}
            </Text>
          </TouchArea>
        );
      })}
    </Box>
  );
};
