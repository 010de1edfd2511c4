import { setScrolling, store } from '@/core/state';
import { generateTestProps } from '@/core/utils';
import { tellMoved } from './keptClear';

const onScrollBeginDrag = () => void store.dispatch(setScrolling(true));
const onScrollEndDrag = () => {
  store.dispatch(setScrolling(false));
  tellMoved();
};

/** New rows are drawn a few at a time: ten at once would hold up the finger that scrolls. */
export const ROWS_IN_STEPS = { maxToRenderPerBatch: 3, updateCellsBatchingPeriod: 16 };

interface ListProps {
  testID?: string;
  onContentSizeChange?: (width: number, height: number) => void;
}

/**
 * What every list of the kit sets over its caller's props: dragging one counts as activity of the customer, and its
 * content may have moved under what floats above it.
 */
export const listProps = ({ testID, onContentSizeChange }: ListProps) => ({
  ...generateTestProps(testID),
  onScrollBeginDrag,
  onScrollEndDrag,
  onMomentumScrollEnd: tellMoved,
  onContentSizeChange: (width: number, height: number) => {
    tellMoved();
    onContentSizeChange?.(width, height);
  },
});
