import type { AppClient } from "@quorvale/native-components/src/graphql";
import { createAction, createReducer } from "@reduxjs/toolkit";

type ApolloClientState = {
  /** The way to the API of the person and the server in this store; null until the phone's push token is settled. */
  client: AppClient | null;
  /** Null until the push service has answered; empty when it doesn't. */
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
