import { FlatList as PlatformFlatList, type FlatListProps } from 'react-native';
import { listProps } from './listProps';

export const FlatList = <Item,>(props: FlatListProps<Item>) => (
  <PlatformFlatList {...props} {...listProps(props.testID)} disableIntervalMomentum />
);
