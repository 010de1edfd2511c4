import type { ComponentRef, Ref } from 'react';
import {
  ScrollView as PlatformScrollView,
  type ScrollViewProps as PlatformScrollViewProps,
} from 'react-native';
import { listProps } from './listProps';
import { InsideList, useRoomForButton } from './roomForButton';

export type ScrollViewProps = PlatformScrollViewProps & {
  ref?: Ref<ComponentRef<typeof PlatformScrollView>>;
};

export const ScrollView = (props: ScrollViewProps) => {
  const underButton = useRoomForButton(props);
  return (
    <InsideList horizontal={props.horizontal}>
      <PlatformScrollView {...props} {...listProps(props.testID)} {...underButton} disableIntervalMomentum />
    </InsideList>
  );
};
