import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type Values = Record<string, string>;

const initialState = { abTest: {} as Values, remote: {} as Values };

export const remoteConfigSlice = createSlice({
  name: 'remoteConfig',
  initialState,
  reducers: {
    setAbTest: (state, { payload }: PayloadAction<{ abTest: Values }>) => {
      state.abTest = payload.abTest;
    },
    setRemote: (state, { payload }: PayloadAction<{ remote: Values }>) => {
      state.remote = payload.remote;
    },
  },
});

export const remoteConfigReducer = remoteConfigSlice.reducer;
export const { setAbTest, setRemote } = remoteConfigSlice.actions;
