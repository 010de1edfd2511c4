import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Box, Swiper, type SwiperHandle } from '@/libs/ui';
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
  const swiper = useRef<SwiperHandle>(null);
  const [opened, setOpened] = useState<string[]>([]);
  const current = tabs[index]?.key;
  if (current && !opened.includes(current)) setOpened([...opened, current]);

  useEffect(() => swiper.current?.scrollTo(index), [index, tabs.length]);

  return (
    <Swiper
      ref={swiper}
      loop={false}
      style={{ flex: 1 }}
      paginationStyle={{ display: 'none' }}
      onIndexChanged={onChangeIndex}
    >
      {tabs.map(({ key }) => {
        const Page = PAGES[key];
        return (
          <Box key={key} style={StyleSheet.absoluteFill}>
            {opened.includes(key) ? <Page /> : null}
          </Box>
        );
      })}
    </Swiper>
  );
};
