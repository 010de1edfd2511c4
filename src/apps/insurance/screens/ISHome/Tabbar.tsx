/*
 * Draws a row of tabs, each with an icon and a title, for a parent that holds the current index.
 * It keeps no state: a press only reports an index through onChangeIndex, and the colours follow
 * when the parent passes the new one back.
 */
import type { Icon } from 'phosphor-react-native';
import { FileTextIcon } from 'phosphor-react-native/src/icons/FileText';
import { ShoppingCartIcon } from 'phosphor-react-native/src/icons/ShoppingCart';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Text, TouchArea } from '@/libs/ui';

/**
 * The position is the index that is compared and reported, so product is 0 and management is 1,
 * and moving an entry changes what those numbers mean. The key also goes into the test IDs, as in
 * is_home.product_tab.touch_area.
 */
export const TABBAR_ROUTE = [
  { key: 'product', title: 'insurance.products_screen.tabbar.product', icon: ShoppingCartIcon },
  { key: 'management', title: 'insurance.products_screen.tabbar.management', icon: FileTextIcon },
] as const satisfies { key: string; title: TextKey; icon: Icon }[];

interface TabbarProps {
  currentIndex: number;
  onChangeIndex: (index: number) => void;
}

/** The tabs at the foot of the insurance home. */
export const Tabbar = ({ currentIndex, onChangeIndex }: TabbarProps) => {
  const { t } = useTranslation();
  // Keeps the titles clear of the system's area at the lower edge; it is 0 where there is none.
  const { bottom } = useSafeAreaInsets();
  return (
    <Box
      flexDirection="row"
      paddingBottom={bottom}
      borderTopWidth={1}
      borderTopColor={themeColors.breakLine}
      backgroundColor={themeColors.background700}
    >
      {TABBAR_ROUTE.map(({ key, title, icon: TabIcon }, index) => {
        // One colour for both icon and title, so the two always change together.
        const color = index === currentIndex ? themeColors.primary100 : themeColors.text40;
        return (
          <TouchArea
            key={key}
            accessibilityLabel="change-tab"
            testID={`is_home.${key}_tab.touch_area`}
            flex={1}
            alignItems="center"
            paddingVertical={8}
            hitSlop={{}}
            onPress={() => onChangeIndex(index)}
          >
            <TabIcon size={24} color={color} />
            <Text semiBold size={12} lineHeight={18} color={color}>
              {t(title)}
            </Text>
          </TouchArea>
        );
      })}
    </Box>
  );
};
