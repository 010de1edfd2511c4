import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { palette } from '../drawings/palette';
import { useProgress } from './useProgress';

/** The waves of a signal, from the inner to the outer one: outline, and when in the loop it is sought. */
const WAVES = [
  { outline: 'M82 112a26 26 0 0 1 36 0', from: 0.1 },
  { outline: 'M64 94a52 52 0 0 1 72 0', from: 0.25 },
  { outline: 'M46 76a78 78 0 0 1 108 0', from: 0.4 },
];

/** A phone seeks its signal, wave by wave, and does not find it, for as long as it is shown. */
export const NoNetworkAnimation = ({ size }: { size: number }) => {
  const progress = useProgress(2170, true);
  const seek = (from: number) =>
    progress.interpolate({
      inputRange: [0, from, from + 0.1, 0.65, 0.75, 1],
      outputRange: [0, 0, 1, 1, 0, 0],
    });
  const cross = progress.interpolate({
    inputRange: [0, 0.62, 0.72, 0.78, 0.95, 1],
    outputRange: [0, 0, 1.15, 1, 1, 0],
  });
  const layer = { width: size, height: size, viewBox: '0 0 200 200', fill: 'none' } as const;
  return (
    <View style={{ width: size, height: size }}>
      <Svg {...layer}>
        <Circle cx={100} cy={100} r={84} fill={palette.mist} />
        {WAVES.map(({ outline }) => (
          <Path key={outline} d={outline} stroke={palette.sky} strokeWidth={11} strokeLinecap="round" />
        ))}
        <Circle cx={100} cy={134} r={9} fill={palette.blue} />
      </Svg>
      {WAVES.map(({ outline, from }) => (
        <Animated.View key={outline} style={[StyleSheet.absoluteFill, { opacity: seek(from) }]}>
          <Svg {...layer}>
            <Path d={outline} stroke={palette.blue} strokeWidth={11} strokeLinecap="round" />
          </Svg>
        </Animated.View>
      ))}
      <Animated.View style={[styles.badge, { transform: [{ scale: cross }] }]}>
        <Svg width="100%" height="100%" viewBox="0 0 44 44" fill="none">
          <Circle cx={22} cy={22} r={20} fill={palette.amber} stroke={palette.mist} strokeWidth={4} />
          <Path d="m15 15 14 14m0-14L15 29" stroke="#FFFFFF" strokeWidth={5} strokeLinecap="round" />
        </Svg>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  badge: { position: 'absolute', left: '59%', top: '59%', width: '22%', height: '22%' },
});
