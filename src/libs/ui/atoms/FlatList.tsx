import { FlatList as PlatformFlatList, type FlatListProps } from 'react-native';
import { listProps, ROWS_IN_STEPS } from './listProps';

export const FlatList = <Item,>(props: FlatListProps<Item>) => (
  <PlatformFlatList {...ROWS_IN_STEPS} {...props} {...listProps(props.testID)} disableIntervalMomentum />
);
