import {
  useCallback,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  type ComponentProps,
  type ComponentRef,
} from 'react';
import { Text } from 'react-native';

/** Draws a line that is wider than its place smaller; the place keeps its size. */
const fit = (line: HTMLElement) => {
  const scale = Math.min(1, line.clientWidth / (line.scrollWidth || 1));
  Object.assign(line.style, {
    minWidth: '0',
    overflow: 'visible',
    textOverflow: 'clip',
    transformOrigin: 'left center',
    transform: scale < 1 ? `scale(${scale})` : '',
  });
};

/** A text of one line that shrinks until it fits its place. */
export const FittingText = ({ ref, ...text }: ComponentProps<typeof Text>) => {
  const own = useRef<ComponentRef<typeof Text>>(null);
  useImperativeHandle(ref, () => own.current!);
  const refit = useCallback(() => own.current && fit(own.current as unknown as HTMLElement), []);

  useLayoutEffect(() => {
    refit();
  });
  useLayoutEffect(() => {
    const watcher = new ResizeObserver(refit);
    watcher.observe(own.current as unknown as HTMLElement);
    // The letters of the app's own fonts are wider than those that stand in for them.
    document.fonts.addEventListener('loadingdone', refit);
    return () => {
      watcher.disconnect();
      document.fonts.removeEventListener('loadingdone', refit);
    };
  }, [refit]);
  return <Text ref={own} {...text} />;
};
