import { settings } from "@quorvale/device";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { logout } from "../logout";

/** The server in use. Staff can choose another than the build's own. */
export type NetworkState = { baseUrl: string };

const getInitialState = (): NetworkState => ({ baseUrl: settings.API_URL });

export const { actions, reducer } = createSlice({
  name: "quorvale/network",
  initialState: getInitialState,
  reducers: {
    setBaseUrl: (state, { payload }: PayloadAction<string>) => {
      state.baseUrl = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(logout, getInitialState);
  },
});
