import { StyleSheet, View } from 'react-native';

const TURNS = [{ name: 'increment' }, { name: 'decrement' }];

export interface TurnerProps {
  /** The one of `count` that shows, from 0 on. */
  shown: number;
  count: number;
  /** What a reader hears of it. */
  text?: string;
  /** By 1 or -1, as long as there is more on that side. */
  onTurn: (step: number) => void;
}

/** A phone's reader keeps the finger from what it drags: here it is told what shows, and goes on by its own gesture. */
export const Turner = ({ shown, count, text = `${shown + 1} / ${count}`, onTurn }: TurnerProps) => (
  <View
    accessible
    accessibilityRole="adjustable"
    accessibilityValue={{ text }}
    accessibilityActions={TURNS}
    onAccessibilityAction={({ nativeEvent }) => {
      const step = nativeEvent.actionName === 'increment' ? 1 : -1;
      if (shown + step >= 0 && shown + step < count) onTurn(step);
    }}
    style={styles.turner}
  />
);

const styles = StyleSheet.create({ turner: { position: 'absolute', width: 1, height: 1 } });
