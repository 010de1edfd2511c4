import { BuildingsIcon } from 'phosphor-react-native/src/icons/Buildings';
import { Fragment, useState } from 'react';
import { RETradingIcon } from '@/assets/icons/RETradingIcon';
import { themeColors } from '@/core/theme';
import { Box, SwipePages, WFootTabs } from '@/libs/ui';
import { MainTab } from './MainTab';
import { TradingTab } from './TradingTab';

/** At the foot of the page. */
const TABS = [
  { key: 'trading_tab', title: 're_trading.trading_tab', icon: RETradingIcon },
  { key: 'main_tab', title: 're_trading.main_tab', icon: BuildingsIcon },
] as const;

/** What customers sell to each other, and what the company has sold. */
export const RETradingScreen = () => {
  const [index, setIndex] = useState(0);
  const [opened, setOpened] = useState([0]);
  if (!opened.includes(index)) setOpened([...opened, index]);
  const scenes = { trading_tab: <TradingTab />, main_tab: <MainTab openTrading={() => setIndex(0)} /> };
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <SwipePages index={index} onChangeIndex={setIndex}>
        {TABS.map(({ key }, place) => (
          <Fragment key={key}>{opened.includes(place) ? scenes[key] : null}</Fragment>
        ))}
      </SwipePages>
      <WFootTabs tabs={TABS} index={index} onChangeIndex={setIndex} testIDScreen="re_trading_screen" />
    </Box>
  );
};
