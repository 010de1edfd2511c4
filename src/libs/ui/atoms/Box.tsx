import type { ComponentRef, Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import { splitStyleProps, type StyleProps } from './styleProps';

export type BoxProps = ViewProps & StyleProps & { ref?: Ref<ComponentRef<typeof View>> };

/** A view that takes its style properties as props. */
export const Box = ({ style, ...props }: BoxProps) => {
  const split = splitStyleProps(props);
  return <View {...split.others} style={[split.style, style]} />;
};
