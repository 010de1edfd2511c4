import { useFocusEffect } from '@react-navigation/native';
import { Fragment, useCallback, useState } from 'react';
import { getSavingPortfolio } from '@/core/portfolio';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, SwipePages, WTabBar } from '@/libs/ui';
import { TSHistoryTab } from './TSHistoryTab';
import { TSOverviewTab } from './TSOverviewTab';

const ID = 'ts_home_screen';

const SCENES = [
  { key: 'overview', title: 'ts_tab_bar.ts_overview_tab_bar', Scene: TSOverviewTab },
  { key: 'history', title: 'ts_tab_bar.ts_history_tab_bar', Scene: TSHistoryTab },
] as const;

/** The customer's term savings, and everything that has moved them. */
export const TSHomeScreen = () => {
  const { t } = useTranslation();
  const [index, setIndex] = useState(0);
  const [isHistoryOpened, setIsHistoryOpened] = useState(false);
  if (index > 0 && !isHistoryOpened) setIsHistoryOpened(true);
  useFocusEffect(useCallback(() => void getSavingPortfolio(), []));
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('common.term_saving')} testIDScreen={ID} />
      <WTabBar
        navigationState={{ index, routes: SCENES.map(({ key, title }) => ({ key, title: t(title) })) }}
        setIndex={setIndex}
        testIDScreen={ID}
      />
      <SwipePages index={index} onChangeIndex={setIndex}>
        {SCENES.map(({ key, Scene }, position) => (
          <Fragment key={key}>{position === 0 || isHistoryOpened ? <Scene /> : null}</Fragment>
        ))}
      </SwipePages>
    </Box>
  );
};
