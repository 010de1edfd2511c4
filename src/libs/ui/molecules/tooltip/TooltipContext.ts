import { createContext, type ReactNode } from 'react';

/** The place of the icon that a bubble points at, in points on the screen. */
export interface TooltipAnchor {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface TooltipStyle {
  backgroundColor: string;
  color: string;
}

export interface TooltipControls {
  /** Opens the bubble, or replaces the one that is shown. Without a style it keeps the last one. */
  showTooltip: (
    content: string,
    anchor: TooltipAnchor,
    tooltipStyle?: TooltipStyle,
    testIDScreen?: string,
    contentComponent?: ReactNode,
    hasShadow?: boolean,
  ) => void;
  closeTooltip: () => void;
}

/** Empty outside a `TooltipProvider`. */
export const TooltipContext = createContext<Partial<TooltipControls>>({});
