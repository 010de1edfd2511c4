import { useImperativeHandle, useLayoutEffect, useRef, type ComponentProps, type ComponentRef } from 'react';
import { Text } from 'react-native';

const FREE = { minWidth: '0', overflow: 'visible', textOverflow: 'clip', transformOrigin: 'left center' };

/** Draws a line that is wider than its place smaller; the place keeps its size. */
const fit = (line: HTMLElement) => {
  const scale = Math.min(1, line.clientWidth / (line.scrollWidth || 1));
  line.style.transform = scale < 1 ? `scale(${scale})` : '';
};

/** Tells of each line that it begins to watch, too: when the frame is laid out, and not yet drawn. */
const watcher = new ResizeObserver((entries) => entries.forEach(({ target }) => fit(target as HTMLElement)));

/** A text of one line that shrinks until it fits its place. */
export const FittingText = ({ ref, ...text }: ComponentProps<typeof Text>) => {
  const own = useRef<ComponentRef<typeof Text>>(null);
  useImperativeHandle(ref, () => own.current!);

  useLayoutEffect(() => {
    const line = own.current as unknown as HTMLElement;
    const refit = () => fit(line);
    Object.assign(line.style, FREE);
    // The letters of the app's own fonts are wider than those that stand in for them.
    document.fonts.addEventListener('loadingdone', refit);
    return () => document.fonts.removeEventListener('loadingdone', refit);
  }, []);
  // After each drawing: the text may be a longer one.
  useLayoutEffect(() => {
    const line = own.current as unknown as HTMLElement;
    watcher.observe(line);
    return () => watcher.unobserve(line);
  });
  return <Text ref={own} {...text} />;
};
