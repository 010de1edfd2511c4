import { colorSet } from '@/core/theme';

export const SCREEN_PADDING_HORIZONTAL = 16;
/** The navigation bar's height below the phone's status area. */
export const NAVBAR_HEIGHT = 56;

export const LINEAR_GRADIENT_HORIZONTAL = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

export const shadowSmall = {
  shadowColor: colorSet.black,
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.08,
  shadowRadius: 8,
  elevation: 2,
};

/** Readers on phones find nothing that is quite transparent, or less than a hundredth there: this can’t be seen either. */
export const CLEAR = 0.012;

/** A browser frames by itself what has the focus. */
export const withoutOutline = { outlineStyle: 'solid', outlineWidth: 0 } as const;

/** Milliseconds: the loading bar of a web page fades out over twice this time. */
export const PROGRESSBAR_ANIMATION_TIMEOUT = 500;

const FINGERTIP = 44;

/** How far what is this high, or wide, takes a finger beyond its bounds. */
export const reachAround = (size: number) => {
  const reach = Math.max(0, (FINGERTIP - size) / 2);
  return { top: reach, bottom: reach, left: reach, right: reach };
};
