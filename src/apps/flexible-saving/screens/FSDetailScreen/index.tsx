import { ClockCounterClockwiseIcon } from 'phosphor-react-native/src/icons/ClockCounterClockwise';
import { useState } from 'react';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, SwipePages, TouchArea } from '@/libs/ui';
import { MyTransaction } from './MyTransaction';
import { Overview } from './Overview';
import { TabBar } from './TabBar';
import { ROUTES } from './tabs';

const ID = 'fs_detail_screen';

const ToHome = () => {
  const { t } = useTranslation();
  return (
    <TouchArea
      label="fs-home"
      spokenLabel={t('fs_home.transactions_title')}
      testID={`${ID}.to_home.touch_area`}
      onPress={() => navigate('FSHomeScreen')}
    >
      <ClockCounterClockwiseIcon size={22} color={themeColors.text100} />
    </TouchArea>
  );
};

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
      <NavigationBar title={t('fs_detail.screen_title')} right={<ToHome />} testIDScreen={ID} />
      <TabBar index={index} onChange={handleChangeTab} />
      <SwipePages index={index} onChangeIndex={setIndex}>
        <Overview handleChangeTab={handleChangeTab} />
        <MyTransaction />
      </SwipePages>
    </Box>
  );
};
