import { FlatList as PlatformFlatList, type FlatListProps } from 'react-native';
import { listProps, ROWS_IN_STEPS } from './listProps';
import { InsideList, useRoomForButton } from './roomForButton';

export const FlatList = <Item,>(props: FlatListProps<Item>) => {
  const underButton = useRoomForButton(props);
  return (
    <InsideList horizontal={props.horizontal}>
      <PlatformFlatList
        {...ROWS_IN_STEPS}
        {...props}
        {...listProps(props.testID)}
        {...underButton}
        disableIntervalMomentum
      />
    </InsideList>
  );
};
