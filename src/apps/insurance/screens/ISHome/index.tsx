/*
 * Holds the two pages of insurance, products and management, and the tabs at the foot that switch
 * between them. SwipePages and WFootTabs share one index, so a swipe moves the tabs and a tap
 * moves the page. The route can set that index as well, at the start and again when the screen
 * gains focus with a new tab.
 */
import { FileTextIcon } from 'phosphor-react-native/src/icons/FileText';
import { ShoppingCartIcon } from 'phosphor-react-native/src/icons/ShoppingCart';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useRouteParams } from '@/core/navigation';
import { themeColors } from '@/core/theme';
import { Box, SwipePages, WFootTabs } from '@/libs/ui';
import { ManagementTab } from './ManagementTab';
import { ProductTab } from './ProductTab';

/** At the foot of the page. */
const TABS = [
  { key: 'product_tab', title: 'insurance.products_screen.tabbar.product', icon: ShoppingCartIcon },
  { key: 'management_tab', title: 'insurance.products_screen.tabbar.management', icon: FileTextIcon },
] as const;

/**
 * These numbers must agree with the order of TABS and of the pages in SwipePages. No tab, or an
 * unknown one, gives the products.
 */
const indexOf = (tab?: string) => (tab === 'management' ? 1 : 0);

/** The way into insurance: what is sold, and what the customer has. */
export const ISHome = () => {
  const navigation = useNavigation();
  const { tab } = useRouteParams('ISHome');
  // Read from the route for the first render already; the effect alone would show the products for
  // a moment before the management page.
  const [index, setIndex] = useState(() => indexOf(tab));
  // The route chooses once; then the customer does.
  useFocusEffect(
    useCallback(() => {
      if (!tab) return;
      setIndex(indexOf(tab));
      // This changes tab, so the effect runs once more and returns early. Left in place, the
      // parameter would undo the customer's choice at each return.
      navigation.setParams({ tab: undefined } as object);
    }, [tab, navigation]),
  );
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <SwipePages index={index} onChangeIndex={setIndex}>
        <ProductTab />
        <ManagementTab />
      </SwipePages>
      <WFootTabs
        tabs={TABS}
        index={index}
        onChangeIndex={setIndex}
        tapId="change-tab"
        testIDScreen="is_home"
      />
    </Box>
  );
};
