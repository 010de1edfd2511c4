import { useImperativeHandle, useLayoutEffect, useRef, type ComponentProps, type ComponentRef } from 'react';
import { Text } from 'react-native';

const FREE = { overflow: 'visible', textOverflow: 'clip' };
const CUT = { overflow: 'hidden', textOverflow: 'ellipsis' };

/** Draws a line that is wider than its place smaller, or cuts it off where it would be too small to read. */
const fit = (line: HTMLElement) => {
  const scale = Math.min(1, line.clientWidth / (line.scrollWidth || 1));
  const isReadable = scale >= Number(line.dataset.leastScale ?? 0);
  Object.assign(line.style, isReadable ? FREE : CUT, {
    transform: isReadable && scale < 1 ? `scale(${scale})` : '',
  });
};

/** Tells of each line that it begins to watch, too: when the frame is laid out, and not yet drawn. */
const watcher = new ResizeObserver((entries) => entries.forEach(({ target }) => fit(target as HTMLElement)));

/** A text of one line that shrinks until it fits its place. */
export const FittingText = ({ ref, minimumFontScale, ...text }: ComponentProps<typeof Text>) => {
  const own = useRef<ComponentRef<typeof Text>>(null);
  useImperativeHandle(ref, () => own.current!);

  useLayoutEffect(() => {
    const line = own.current as unknown as HTMLElement;
    const refit = () => fit(line);
    Object.assign(line.style, { minWidth: '0', transformOrigin: 'left center' });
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
  return <Text ref={own} {...text} {...{ dataSet: { leastScale: minimumFontScale } }} />;
};
