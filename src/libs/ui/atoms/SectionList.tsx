import { SectionList as PlatformSectionList, type SectionListProps } from 'react-native';
import { listProps, ROWS_IN_STEPS } from './listProps';
import { InsideList, useRoomForButton } from './roomForButton';

export const SectionList = <Item, Section>(props: SectionListProps<Item, Section>) => {
  const underButton = useRoomForButton(props);
  return (
    <InsideList horizontal={props.horizontal}>
      <PlatformSectionList
        {...ROWS_IN_STEPS}
        {...props}
        {...listProps(props.testID)}
        {...underButton}
        disableIntervalMomentum
      />
    </InsideList>
  );
};
