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

/** What every list of the kit sets over its caller's props: dragging one counts as activity of the customer. */
export const listProps = (testID?: string) => ({
  ...generateTestProps(testID),
  onScrollBeginDrag,
  onScrollEndDrag,
  onMomentumScrollEnd: tellMoved,
});
