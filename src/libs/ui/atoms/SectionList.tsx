import { SectionList as PlatformSectionList, type SectionListProps } from 'react-native';
import { listProps } from './listProps';

export const SectionList = <Item, Section>(props: SectionListProps<Item, Section>) => (
  <PlatformSectionList {...props} {...listProps(props.testID)} disableIntervalMomentum />
);
