import { crashReports } from "@quorvale/device";
import { configureStore } from "@reduxjs/toolkit";
import { persistReducer, persistStore } from "redux-persist";
import mergeSlices from "redux-persist/lib/stateReconciler/autoMergeLevel2";
import { discardUnchosenServer } from "./discardUnchosenServer";
import { createProtectedStorage } from "./protectedStorage";
import { reducer } from "./reducer";
import { sessionMiddleware } from "./session";

const persistedReducer = persistReducer<ReturnType<typeof reducer>>(
  {
    key: "root",
    migrate: discardUnchosenServer,
    // Fields that are missing in the stored record keep their initial values.
    stateReconciler: mergeSlices,
    storage: createProtectedStorage(),
    // Turns the timeout off. On a slow phone, it would sign the user out.
    timeout: 0,
    whitelist: ["facebook", "network", "user"],
    writeFailHandler: crashReports.report,
  },
  reducer,
);

export const store = configureStore({
  reducer: persistedReducer,
  // The state contains the API client, which can't be serialized and is too large for these checks.
  devTools: false,
  middleware: (getDefaultMiddleware) =>
    getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }).concat(sessionMiddleware),
});
export const persistor = persistStore(store);

export type { AppState } from "./reducer";
export { onUserDataReset } from "./session";
export type AppDispatch = typeof store.dispatch;
