import type { Ref } from 'react';
import type { HostInstance } from 'react-native';
import Svg from 'react-native-svg';
import { Backdrop } from '@/assets/drawings/Backdrop';
import { Chart } from '@/assets/drawings/Chart';
import { Mark } from '@/assets/drawings/Mark';
import { palette } from '@/assets/drawings/palette';
import { Sparkle } from '@/assets/drawings/Sparkle';
import { themeColors } from '@/core/theme';
import { Box, getWidth, STText } from '@/libs/ui';

const WIDTH = Math.min(getWidth(100), 480);
const HEIGHT = (WIDTH * 197) / 343;

const SIDE = 16;
/** Sizes are measured on a card with room for 342 points of text, and leave a little for wide letters. */
const SCALE = ((WIDTH - 2 * SIDE) / 342) * 0.95;

/** The largest letters with which a title takes three lines. */
const sizeFor = (title: string) => SCALE * Math.max(16, Math.min(40, (40 * 42) / (title.length || 1)));

interface ShareCardProps {
  newsTitle: string;
  /** Called once it can be captured. */
  onReady: () => void;
  /** What is captured. */
  ref: Ref<HostInstance>;
}

/** The picture that a shared piece of news becomes. It lies behind everything, where nobody sees it. */
export const STDefaultShareForStockBlog = ({ newsTitle, onReady, ref }: ShareCardProps) => {
  const size = sizeFor(newsTitle);
  return (
    <Box
      aria-hidden
      pointerEvents="none"
      position="absolute"
      top={0}
      left={0}
      zIndex={-1}
      opacity={0}
      onLayout={onReady}
    >
      <Box
        ref={ref as Ref<never>}
        collapsable={false}
        width={WIDTH}
        height={HEIGHT}
        justifyContent="center"
        paddingHorizontal={SIDE}
      >
        <Svg
          width={WIDTH}
          height={HEIGHT}
          viewBox="0 0 343 197"
          style={{ position: 'absolute', top: 0, left: 0 }}
        >
          <Backdrop width={343} height={197} tone="blue" />
          <Chart x={268} y={130} size={56} />
          <Sparkle x={24} y={24} size={18} />
          <Mark x={160} y={166} size={22} letter={palette.white} coin={palette.sun} />
        </Svg>
        <STText
          bold
          size={size}
          lineHeight={size * 1.35}
          textAlign="center"
          numberOfLines={3}
          color={themeColors.white}
        >
          {newsTitle}
        </STText>
      </Box>
    </Box>
  );
};
