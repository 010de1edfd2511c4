import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useRouteParams } from '@/core/navigation';
import { themeColors } from '@/core/theme';
import { Box, SwipePages } from '@/libs/ui';
import { ManagementTab } from './ManagementTab';
import { ProductTab } from './ProductTab';
import { Tabbar } from './Tabbar';

const indexOf = (tab?: string) => (tab === 'management' ? 1 : 0);

/** The way into insurance: what is sold, and what the customer has. */
export const ISHome = () => {
  const navigation = useNavigation();
  const { tab } = useRouteParams('ISHome');
  const [index, setIndex] = useState(() => indexOf(tab));
  // The route chooses once; then the customer does.
  useFocusEffect(
    useCallback(() => {
      if (!tab) return;
      setIndex(indexOf(tab));
      navigation.setParams({ tab: undefined } as object);
    }, [tab, navigation]),
  );
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <SwipePages index={index} onChangeIndex={setIndex}>
        <ProductTab />
        <ManagementTab />
      </SwipePages>
      <Tabbar currentIndex={index} onChangeIndex={setIndex} />
    </Box>
  );
};
