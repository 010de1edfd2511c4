import { FlashList as PlatformFlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { listProps } from './listProps';
import { InsideList, useRoomForButton } from './roomForButton';

const NOT_KEPT = { disabled: true };

/** A tap on a row counts while the keyboard is open, too. */
export const FlashList = <Item,>(props: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) => {
  const underButton = useRoomForButton(props);
  return (
    <InsideList horizontal={props.horizontal}>
      <PlatformFlashList
        // What is new on top is seen there, as in every list.
        maintainVisibleContentPosition={NOT_KEPT}
        keyboardShouldPersistTaps="handled"
        {...props}
        {...listProps(props.testID)}
        {...underButton}
      />
    </InsideList>
  );
};
