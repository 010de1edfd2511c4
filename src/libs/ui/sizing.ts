import { Dimensions, useWindowDimensions } from 'react-native';

const screen = Dimensions.get('screen');

export const SCREEN_WIDTH = screen.width;
export const SCREEN_HEIGHT = screen.height;

/** That many percent of the screen's width, in points. */
export const getWidth = (percent: number) => (SCREEN_WIDTH * percent) / 100;

export const getHeight = (percent: number) => (SCREEN_HEIGHT * percent) / 100;

/** Whether the phone is so low that a keypad stands closer, to leave room for what is typed. */
export const useIsLow = () => useWindowDimensions().height < 700;
