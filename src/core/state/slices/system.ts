import { createSlice } from '@reduxjs/toolkit';
import { setField } from '../shared';

export const systemSlice = createSlice({
  name: 'system',
  initialState: { isFSMaintaining: false },
  reducers: { updateIsFsMaintaining: setField('isFSMaintaining') },
});

export const systemReducer = systemSlice.reducer;
export const { updateIsFsMaintaining } = systemSlice.actions;
