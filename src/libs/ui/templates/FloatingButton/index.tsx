import type { ComponentType } from 'react';
import { useDrawnLater } from '@/core/hooks';
import { FABMode, useAppSelector } from '@/core/state';
import { loadedLater } from '@/core/utils/loadedLater';
import type { OrderType } from './useFloatingButton';

export interface StockOrderMenuProps {
  type: OrderType;
  opened: boolean;
  disableMPOrder: boolean;
  disableWSOrder: boolean;
  hideMPOrder: boolean;
  onCloseMenu: () => void;
}

export interface FloatingButtonProps {
  /** The stock section's order menu. */
  OrderMenu?: ComponentType<StockOrderMenuProps>;
}

const MovableButton = loadedLater(() => import('./MovableButton').then((m) => m.MovableButton));

/**
 * The app's one floating button: help, support chat and stock orders, above every screen that wants it. From the
 * first of them on it stays, and so does its place.
 */
export const FloatingButton = (props: FloatingButtonProps) => {
  const isWanted = useAppSelector((state) => state.fab.mode !== FABMode.invisible);
  return <MovableButton isWanted={useDrawnLater(isWanted)} {...props} />;
};
