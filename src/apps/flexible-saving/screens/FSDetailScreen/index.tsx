import { useState } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, SwipePages } from '@/libs/ui';
import { MyTransaction } from './MyTransaction';
import { Overview } from './Overview';
import { TabBar } from './TabBar';
import { ROUTES } from './tabs';

const ID = 'fs_detail_screen';

/** The customer's flexible savings: what they hold and earn, and what has moved them. */
export const FSDetailScreen = () => {
  const { t } = useTranslation();
  const [index, setIndex] = useState(0);
  const handleChangeTab = (key: string) => {
    const tab = ROUTES.findIndex((route) => route.key === key);
    if (tab >= 0) setIndex(tab);
  };
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('fs_detail.screen_title')} testIDScreen={ID} />
      <TabBar index={index} onChange={handleChangeTab} />
      <SwipePages index={index} onChangeIndex={setIndex}>
        <Overview handleChangeTab={handleChangeTab} />
        <MyTransaction />
      </SwipePages>
    </Box>
  );
};
