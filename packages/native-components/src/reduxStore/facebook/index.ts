import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { logout } from "../logout";

/** The token that gives the app access to the user's Facebook friends. */
export type FacebookState = { accessToken: string | null };

const getInitialState = (): FacebookState => ({ accessToken: null });

export const { actions, reducer } = createSlice({
  name: "quorvale/facebook",
  initialState: getInitialState,
  reducers: {
    setFacebookToken: (state, { payload }: PayloadAction<string | null>) => {
      state.accessToken = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(logout, getInitialState);
  },
});
