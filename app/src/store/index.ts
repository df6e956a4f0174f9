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
    // A field that the stored record lacks keeps its first value.
    stateReconciler: mergeSlices,
    storage: createProtectedStorage(),
    // Going on without the record of a slow phone would sign its owner out.
    timeout: 0,
    whitelist: ["facebook", "network", "user"],
    writeFailHandler: crashReports.report,
  },
  reducer,
);

export const store = configureStore({
  reducer: persistedReducer,
  // The state holds the client, which is neither plain nor small enough to be looked through at every dispatch.
  devTools: false,
  middleware: (getDefaultMiddleware) =>
    getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }).concat(sessionMiddleware),
});
export const persistor = persistStore(store);

export type { AppState } from "./reducer";
export { onUserDataReset } from "./session";
export type AppDispatch = typeof store.dispatch;
