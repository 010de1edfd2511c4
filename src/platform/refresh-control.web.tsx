import { useRef, useState, type ComponentRef } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type RefreshControlProps,
} from 'react-native';

/** How far the sign follows the finger, and from where on letting go refreshes. */
const FARTHEST = 72;
const FAR_ENOUGH = 56;
/** The sign lags behind the finger. */
const DRAG = 0.5;

const pageYOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.touches[0]?.pageY ?? 0;

/** Pulling a list down at its top, which browsers do not know. Lists put themselves inside it. */
export const RefreshControl = (props: RefreshControlProps) => {
  const { refreshing, onRefresh, enabled = true, tintColor, progressViewOffset = 0, style, children } = props;
  const frame = useRef<ComponentRef<typeof View>>(null);
  const start = useRef<number | undefined>(undefined);
  const [pulled, setPulled] = useState(0);

  const isAtTop = () => {
    const list = (frame.current as unknown as HTMLElement | null)?.firstElementChild;
    return (list?.scrollTop ?? 0) <= 0;
  };
  const touch = (event: GestureResponderEvent) => {
    start.current = enabled && !refreshing && isAtTop() ? pageYOf(event) : undefined;
  };
  const pull = (event: GestureResponderEvent) => {
    if (start.current === undefined) return;
    const distance = isAtTop() ? (pageYOf(event) - start.current) * DRAG : 0;
    setPulled(Math.min(Math.max(distance, 0), FARTHEST));
  };
  const stop = () => {
    start.current = undefined;
    setPulled(0);
  };
  const letGo = () => {
    stop();
    if (pulled >= FAR_ENOUGH) void onRefresh?.();
  };

  const offset = refreshing ? FAR_ENOUGH : pulled;
  return (
    <View
      ref={frame}
      style={[styles.frame, style]}
      onTouchStart={touch}
      onTouchMove={pull}
      onTouchEnd={letGo}
      onTouchCancel={stop}
    >
      {children}
      {offset > 0 ? (
        <View
          pointerEvents="none"
          style={[styles.sign, { transform: [{ translateY: progressViewOffset + offset }] }]}
        >
          <ActivityIndicator animating={refreshing} hidesWhenStopped={false} size="small" color={tintColor} />
        </View>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  sign: {
    position: 'absolute',
    top: -40,
    alignSelf: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.16)',
  },
});
