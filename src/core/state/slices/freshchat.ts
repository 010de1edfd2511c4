import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { forgetCustomer } from '../shared';

const initialState = { unreadCount: 0, restoreId: '' };

export const freshchatSlice = createSlice({
  name: 'freshchat',
  initialState,
  reducers: {
    setUnreadCount: (state, { payload }: PayloadAction<{ unreadCount: number }>) => {
      state.unreadCount = payload.unreadCount;
    },
    setRestoreId: (state, { payload }: PayloadAction<{ restoreId: string }>) => {
      state.restoreId = payload.restoreId;
    },
    resetUnreadCount: (state) => {
      state.unreadCount = 0;
    },
  },
  extraReducers: (builder) => builder.addCase(forgetCustomer, () => initialState),
});

export const freshchatReducer = freshchatSlice.reducer;
export const { setUnreadCount, setRestoreId, resetUnreadCount } = freshchatSlice.actions;
