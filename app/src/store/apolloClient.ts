import type { AppClient } from "@quorvale/native-components/src/graphql";
import { createAction, createReducer } from "@reduxjs/toolkit";

type ApolloClientState = {
  /**
   * The API client for the current user and server. Null until the phone's push token has arrived or the app has stopped waiting
   * for it.
   */
  client: AppClient | null;
  /** The phone's push token. Null until the push service has responded, and empty if it fails or takes too long. */
  firebaseToken: string | null;
};

const initialState: ApolloClientState = { client: null, firebaseToken: null };

export const setClient = createAction<{ client: AppClient }>("apolloClient/SET_CLIENT");
export const setFirebaseToken = createAction<string>("apolloClient/SET_FIREBASE_TOKEN");

export const reducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setClient, (state, { payload }) => ({ ...state, client: payload.client }))
    .addCase(setFirebaseToken, (state, { payload }) => ({ ...state, firebaseToken: payload }));
});
