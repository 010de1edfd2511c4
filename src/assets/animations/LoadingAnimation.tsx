import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { COIN_OUTLINE, M_OUTLINE } from '../drawings/Mark';
import { palette } from '../drawings/palette';
import { useProgress } from './useProgress';

/** The product's mark; its coin leaps and comes to rest, for as long as it is shown. */
export const LoadingAnimation = ({ size = 300 }: { size?: number }) => {
  const progress = useProgress(1500, true);
  const mark = size * 0.3;
  const leap = progress.interpolate({
    inputRange: [0, 0.1, 0.4, 0.7, 0.8, 1],
    outputRange: [0, 0.02, -0.34, 0.02, 0, 0].map((share) => share * mark),
  });
  const turn = progress.interpolate({
    inputRange: [0, 0.1, 0.7, 1],
    outputRange: ['0deg', '0deg', '180deg', '180deg'],
  });
  return (
    <View style={[styles.middle, { width: size, height: size }]}>
      <View style={{ width: mark, height: mark }}>
        <Svg width={mark} height={mark} viewBox="0 0 64 64">
          <Path d={M_OUTLINE} fill={palette.blue} />
        </Svg>
        <Animated.View style={[styles.coin, { transform: [{ translateY: leap }] }]}>
          <Animated.View style={{ width: mark * 0.3, height: mark * 0.3, transform: [{ rotateY: turn }] }}>
            <Svg width="100%" height="100%" viewBox="22.4 3.4 19.2 19.2">
              <Path d={COIN_OUTLINE} fill={palette.amber} fillRule="evenodd" />
            </Svg>
          </Animated.View>
        </Animated.View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  coin: { position: 'absolute', top: '5.3%', left: '35%' },
});
