import type { AppClient } from "@quorvale/native-components/src/graphql";
import { createAction, createReducer } from "@reduxjs/toolkit";

type ApolloClientState = {
  /** The API client for the current user and server. Null while the app waits for the phone's push token. */
  client: AppClient | null;
  /**
   * The phone's push token. Null while the app waits for it, and empty if the phone can't get one in time.
   */
  firebaseToken: string | null;
};

const initialState: ApolloClientState = { client: null, firebaseToken: null };

export const setClient = createAction<{ client: AppClient }>("apolloClient/SET_CLIENT");
export const setFirebaseToken = createAction<string>("apolloClient/SET_FIREBASE_TOKEN");

export const reducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setClient, (state, { payload }) => ({ ...state, client: payload.client }))
    // A failed request for the token may end after a later one has succeeded. So an empty token never replaces
    // another one.
    .addCase(setFirebaseToken, (state, { payload }) => ({
      ...state,
      firebaseToken: payload || state.firebaseToken || "",
    }));
});
