import { FlashList as PlatformFlashList, type FlashListProps } from '@shopify/flash-list';
import { listProps } from './listProps';

export const FlashList = <Item,>(props: FlashListProps<Item>) => (
  <PlatformFlashList {...props} {...listProps(props.testID)} />
);
