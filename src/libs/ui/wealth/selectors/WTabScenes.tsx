import { Fragment, useState, type ComponentType } from 'react';
import { useTranslation, type TextKey } from '@/core/texts';
import { SwipePages } from '../../molecules/SwipePages';
import { WTabBar } from './WTabBar';

export interface WTabScenesProps {
  scenes: readonly { key: string; title: TextKey; Scene: ComponentType }[];
  testIDScreen: string;
}

/** Tabs over what they hold. Each is drawn once its tab was opened, and stays. */
export const WTabScenes = ({ scenes, testIDScreen }: WTabScenesProps) => {
  const { t } = useTranslation();
  const [index, setIndex] = useState(0);
  const [opened, setOpened] = useState([0]);
  if (!opened.includes(index)) setOpened([...opened, index]);
  return (
    <>
      <WTabBar
        navigationState={{ index, routes: scenes.map(({ key, title }) => ({ key, title: t(title) })) }}
        setIndex={setIndex}
        testIDScreen={testIDScreen}
      />
      <SwipePages index={index} onChangeIndex={setIndex}>
        {scenes.map(({ key, Scene }, position) => (
          <Fragment key={key}>{opened.includes(position) ? <Scene /> : null}</Fragment>
        ))}
      </SwipePages>
    </>
  );
};
