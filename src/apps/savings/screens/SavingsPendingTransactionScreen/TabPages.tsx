import { Fragment, useState } from 'react';
import { SwipePages } from '@/libs/ui';
import { FSPendingTransactions } from './FSPendingTransactions';
import { TSPendingTransactions } from './TSPendingTransactions';
import type { useOrderTabs } from './useOrderTabs';

const PAGES = { fs: FSPendingTransactions, ts: TSPendingTransactions } as const;

interface TabPagesProps {
  tabs: ReturnType<typeof useOrderTabs>['tabs'];
  index: number;
  onChangeIndex: (index: number) => void;
}

/** The lists side by side. Each loads when its tab is first opened, and stays. */
export const TabPages = ({ tabs, index, onChangeIndex }: TabPagesProps) => {
  const [opened, setOpened] = useState<string[]>([]);
  const current = tabs[index]?.key;
  if (current && !opened.includes(current)) setOpened([...opened, current]);
  return (
    <SwipePages index={index} onChangeIndex={onChangeIndex}>
      {tabs.map(({ key }) => {
        const Page = PAGES[key];
        return <Fragment key={key}>{opened.includes(key) ? <Page /> : null}</Fragment>;
      })}
    </SwipePages>
  );
};
