import { Dimensions, useWindowDimensions } from 'react-native';

const screen = Dimensions.get('screen');

export const SCREEN_WIDTH = screen.width;
export const SCREEN_HEIGHT = screen.height;

/** That many percent of the screen's width, in points. */
export const getWidth = (percent: number) => (SCREEN_WIDTH * percent) / 100;

export const getHeight = (percent: number) => (SCREEN_HEIGHT * percent) / 100;

/** The screen that the stock section was designed for, in points. */
const DESIGN = { width: 375, height: 812 };

/** Small phones get smaller pieces, tablets hardly larger ones. */
const within = (factor: number) => Math.min(Math.max(factor, 0.8), 1.15);

/** A measure of the stock section's design, fitted to this screen's width. */
export const scale = (size: number) => size * within(SCREEN_WIDTH / DESIGN.width);

/** The same for its height. */
export const verticalScale = (size: number) => size * within(SCREEN_HEIGHT / DESIGN.height);

/** Whether the phone is so low that a keypad stands closer, to leave room for what is typed. */
export const useIsLow = () => useWindowDimensions().height < 700;
