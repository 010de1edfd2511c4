import { Fragment, useState } from 'react';
import { themeColors } from '@/core/theme';
import { Box, SwipePages } from '@/libs/ui';
import { MainTab } from './MainTab';
import { RETabBar, routes, type TabKey } from './RETabBar';
import { TradingTab } from './TradingTab';

/** What customers sell to each other, and what the company has sold. */
export const RETradingScreen = () => {
  const [index, setIndex] = useState(0);
  const [opened, setOpened] = useState([0]);
  if (!opened.includes(index)) setOpened([...opened, index]);
  const switchToTab = (wanted: TabKey) => setIndex(routes.findIndex(({ key }) => key === wanted));
  const scenes = { trading_tab: <TradingTab />, main_tab: <MainTab switchToTab={switchToTab} /> };
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <SwipePages index={index} onChangeIndex={setIndex}>
        {routes.map(({ key }, place) => (
          <Fragment key={key}>{opened.includes(place) ? scenes[key] : null}</Fragment>
        ))}
      </SwipePages>
      <RETabBar index={index} setIndex={setIndex} testIDScreen="re_trading_screen" />
    </Box>
  );
};
