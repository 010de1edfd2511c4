import { createSlice } from '@reduxjs/toolkit';
import { setField } from '../shared';

/** What the floating button offers on a screen. */
export const FABMode = {
  default: 'default',
  invisible: 'invisible',
  st_chat: 'st_chat',
  st_full: 'st_full',
} as const;
export type FABMode = (typeof FABMode)[keyof typeof FABMode];

const initialState = { mode: FABMode.invisible as FABMode, scrolling: false, isMenuOpen: false };

export const fabSlice = createSlice({
  name: 'fab',
  initialState,
  reducers: {
    setMode: setField('mode'),
    setScrolling: setField('scrolling'),
    setIsMenuOpen: setField('isMenuOpen'),
  },
});

export const fabReducer = fabSlice.reducer;
export const { setMode, setScrolling, setIsMenuOpen } = fabSlice.actions;
