import { settings } from "@quorvale/device";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { logout } from "../logout";

/** The API server that the app uses. */
export type NetworkState = {
  baseUrl: string;
  /**
   * Whether a staff member has chosen this server. Otherwise, it is the build's default server. Undefined if
   * an older version of the app has stored the state.
   */
  isChosen?: boolean;
};

const getInitialState = (): NetworkState => ({ baseUrl: settings.API_URL, isChosen: false });

export const { actions, reducer } = createSlice({
  name: "quorvale/network",
  initialState: getInitialState,
  reducers: {
    setBaseUrl: (state, { payload }: PayloadAction<string>) => {
      state.baseUrl = payload;
      state.isChosen = payload !== settings.API_URL;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(logout, (state, { payload }) => (payload?.keepsServer ? state : getInitialState()));
  },
});
