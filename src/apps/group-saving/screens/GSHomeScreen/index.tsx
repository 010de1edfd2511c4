import { Fragment, useState } from 'react';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, NavigationBar, SwipePages, WTabBar } from '@/libs/ui';
import { GSHistory } from './GSHistory';
import { GSPortfolio } from './GSPortfolio';

const ID = 'gs_home_screen';

const SCENES = [
  { key: 'portfolio', title: 'gs_home.general', Scene: GSPortfolio },
  { key: 'history', title: 'gs_home.history', Scene: GSHistory },
] as const;

/** The customer's groups, and everything that has moved their money in them. */
export const GSHomeScreen = () => {
  const { t } = useTranslation();
  const { tab } = useRouteParams('GSHomeScreen');
  const [index, setIndex] = useState(tab === 'history' ? 1 : 0);
  const [isHistoryOpened, setIsHistoryOpened] = useState(false);
  if (index > 0 && !isHistoryOpened) setIsHistoryOpened(true);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('gs_home.title')} testIDScreen={ID} />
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
