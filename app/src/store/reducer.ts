import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import { combineReducers } from "@reduxjs/toolkit";
import { reducer as apolloClient } from "./apolloClient";
import { legacySlices } from "./legacySlices";
import { reducer as subscriptions } from "./subscriptions";

export const reducer = combineReducers({
  apolloClient,
  ...legacySlices,
  subscriptions,
  explore: reduxStore.explore.reducer,
  facebook: reduxStore.facebook.reducer,
  network: reduxStore.network.reducer,
  user: reduxStore.user.reducer,
});

export type AppState = ReturnType<typeof reducer>;
