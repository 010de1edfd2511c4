import type { ComponentRef } from 'react';
import type { View } from 'react-native';

/** Keeps the touches on a view from scrolling or zooming the page. Answers how to stop. */
export type TakeTouches = (view: ComponentRef<typeof View> | null) => () => void;

/** A phone tells them apart by itself. */
export const takeTouches: TakeTouches = () => () => undefined;
