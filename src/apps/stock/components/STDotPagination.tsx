import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Box } from '@/libs/ui';
import { getDotStyle, MANY_PAGES, offsetOf } from '../logic/dots';

export interface STDotPaginationProps {
  curPage: number;
  maxPage: number;
  activeDotColor: string;
  inactiveDotColor?: string;
}

/** The width of the window in which the dots of many pages move. */
const WINDOW = 84;
const GAP = 3;

const Dot = ({
  idx,
  curPage,
  maxPage,
  activeDotColor,
  inactiveDotColor,
}: STDotPaginationProps & { idx: number }) => {
  const { size, opacity } = getDotStyle({ idx, curPage, maxPage });
  const backgroundColor = idx === curPage ? activeDotColor : (inactiveDotColor ?? activeDotColor);
  return (
    <Animated.View
      style={[
        styles.dot,
        graded,
        { width: size, height: size, borderRadius: size / 2, opacity, backgroundColor },
      ]}
    />
  );
};

/** One dot a page. Of many pages, those around the current one show. */
export const STDotPagination = memo((props: STDotPaginationProps) => {
  const { maxPage } = props;
  const curPage = Math.min(Math.max(props.curPage, 0), maxPage - 1);
  const isWindow = maxPage >= MANY_PAGES;
  return (
    <Box maxWidth={isWindow ? WINDOW : undefined} overflow="hidden" alignSelf="center">
      <Animated.View
        style={[
          styles.row,
          isWindow && styles.strip,
          isWindow && [moved, { transform: [{ translateX: -offsetOf(curPage) }] }],
        ]}
      >
        {Array.from({ length: maxPage }, (_, idx) => (
          <Dot key={idx} {...props} idx={idx} curPage={curPage} />
        ))}
      </Animated.View>
    </Box>
  );
});

const moving = { transitionDuration: 300, transitionTimingFunction: 'ease-out' } as const;
const moved = { transitionProperty: 'transform', ...moving } as const;
const graded = { transitionProperty: 'all', ...moving } as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // Room for two small dots before the first one and after the last.
  strip: { paddingHorizontal: 18, alignSelf: 'flex-start' },
  dot: { margin: GAP },
});
