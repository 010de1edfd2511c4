import { FlashList as PlatformFlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { listProps } from './listProps';

export const FlashList = <Item,>(props: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) => (
  <PlatformFlashList {...props} {...listProps(props.testID)} />
);
