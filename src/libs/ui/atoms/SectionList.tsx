import { SectionList as PlatformSectionList, type SectionListProps } from 'react-native';
import { listProps, ROWS_IN_STEPS } from './listProps';

export const SectionList = <Item, Section>(props: SectionListProps<Item, Section>) => (
  <PlatformSectionList {...ROWS_IN_STEPS} {...props} {...listProps(props.testID)} disableIntervalMomentum />
);
