import { useCompetingGestures, usePanGesture } from 'react-native-gesture-handler';

/** Worklets; `x` counts from the left edge of what is touched. */
interface CursorGesture {
  onStart: (x: number) => void;
  onMove: (x: number) => void;
  onEnd: () => void;
}

/** A resting finger holds the cursor after this time, in ms. */
const REST = 180;

/** The same answers for both ways to take hold of the cursor. A browser scrolls up and down by itself. */
const holding = <Criteria>(criteria: Criteria, { onStart, onMove, onEnd }: CursorGesture) => ({
  ...criteria,
  touchAction: 'pan-y',
  onActivate: ({ x }: { x: number }) => {
    'worklet';
    onStart(x);
  },
  onUpdate: ({ x }: { x: number }) => {
    'worklet';
    onMove(x);
  },
  onDeactivate: () => {
    'worklet';
    onEnd();
  },
});

/**
 * A finger that rests on the chart or moves sideways holds the cursor, before a pager around it turns. One that moves
 * up or down scrolls the page.
 */
export const useCursorGesture = (cursor: CursorGesture) => {
  const sideways = usePanGesture(
    holding(
      { activeOffsetX: [-5, 5] as [number, number], failOffsetY: [-10, 10] as [number, number] },
      cursor,
    ),
  );
  const resting = usePanGesture(holding({ activateAfterLongPress: REST }, cursor));
  return useCompetingGestures(sideways, resting);
};
