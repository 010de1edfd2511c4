import type { ComponentRef, Ref } from 'react';
import {
  ScrollView as PlatformScrollView,
  type ScrollViewProps as PlatformScrollViewProps,
} from 'react-native';
import { listProps } from './listProps';

export type ScrollViewProps = PlatformScrollViewProps & {
  ref?: Ref<ComponentRef<typeof PlatformScrollView>>;
};

export const ScrollView = (props: ScrollViewProps) => (
  <PlatformScrollView {...props} {...listProps(props.testID)} disableIntervalMomentum />
);
