import { Children, useEffect, useRef, useState, type ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box, Swiper, type SwiperHandle } from '@/libs/ui';

interface PageDotsProps {
  count: number;
  index: number;
  /** A single page has a dot, too. Without it there is none, but its room: what stands below keeps its place. */
  hasSingleDot?: boolean;
}

export const PageDots = ({ count, index, hasSingleDot = false }: PageDotsProps) => (
  <Box flexDirection="row" justifyContent="center" gap={6} height={30} alignItems="center">
    {Array.from({ length: count > 1 ? count : Number(hasSingleDot) }, (_, place) => (
      <Box
        key={place}
        width={place === index ? 16 : 6}
        height={6}
        borderRadius={3}
        backgroundColor={place === index ? themeColors.primary100 : themeColors.primary20}
      />
    ))}
  </Box>
);

interface GiftPagesProps {
  /** Of every page; they fill what is there unless it is given. */
  height?: number;
  dotsAbove?: boolean;
  hasSingleDot?: boolean;
  /** The page that shows first. */
  first?: number;
  /** One for each page. */
  children: ReactNode;
}

/** Pages that are swiped sideways, with a dot for each. */
export const GiftPages = ({
  height,
  dotsAbove = false,
  hasSingleDot,
  first = 0,
  children,
}: GiftPagesProps) => {
  const [index, setIndex] = useState(0);
  const swiper = useRef<SwiperHandle>(null);
  const [start] = useState(first);
  useEffect(() => {
    if (start > 0) swiper.current?.scrollTo(start);
  }, [start]);
  const dots = <PageDots count={Children.count(children)} index={index} hasSingleDot={hasSingleDot} />;
  return (
    <Box flex={height === undefined ? 1 : undefined}>
      {dotsAbove ? dots : null}
      <Swiper
        ref={swiper}
        loop={false}
        height={height}
        style={height === undefined ? { flex: 1 } : undefined}
        paginationStyle={{ display: 'none' }}
        onIndexChanged={setIndex}
      >
        {children}
      </Swiper>
      {dotsAbove ? null : dots}
    </Box>
  );
};
