// The floating button stands above the screens that want it. Their lists end with so much room that the last rows can
// be scrolled past it.
import { createContext, use, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { BUTTON_SIZE, MARGIN, TAB_BAR } from '../constants/floatingButton';
import { tellMoved } from './keptClear';

/** Whether the floating button stands above what is drawn here. */
export const UnderButton = createContext(false);

const ROOM = MARGIN + BUTTON_SIZE + TAB_BAR;

interface List {
  horizontal?: boolean | null;
  contentContainerStyle?: StyleProp<ViewStyle>;
  onContentSizeChange?: (width: number, height: number) => void;
}

/** For a list under the button: the room at its end, and word for the button of what has moved there. */
export const useRoomForButton = ({ horizontal, contentContainerStyle, onContentSizeChange }: List) => {
  const isUnder = use(UnderButton);
  if (!isUnder || horizontal) return {};
  const {
    padding,
    paddingVertical = padding,
    paddingBottom = paddingVertical,
  } = StyleSheet.flatten(contentContainerStyle) ?? {};
  const own = typeof paddingBottom === 'number' ? paddingBottom : 0;
  return {
    contentContainerStyle: [contentContainerStyle, { paddingBottom: Math.max(own, ROOM) }],
    onContentSizeChange: (width: number, height: number) => {
      tellMoved();
      onContentSizeChange?.(width, height);
    },
  };
};

/** Lists inside a list leave the room to the outer one; pages beside each other have one each. */
export const InsideList = ({ horizontal, children }: Pick<List, 'horizontal'> & { children: ReactNode }) => {
  const isUnder = use(UnderButton);
  return <UnderButton value={isUnder && !!horizontal}>{children}</UnderButton>;
};
