import { setScrolling, store } from '@/core/state';
import { generateTestProps } from '@/core/utils';

const onScrollBeginDrag = () => void store.dispatch(setScrolling(true));
const onScrollEndDrag = () => void store.dispatch(setScrolling(false));

/** What every list of the kit sets over its caller's props: dragging one counts as activity of the customer. */
export const listProps = (testID?: string) => ({
  ...generateTestProps(testID),
  onScrollBeginDrag,
  onScrollEndDrag,
});
