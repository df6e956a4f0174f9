import { clearData } from "./clearData";
import * as explore from "./explore";
import * as facebook from "./facebook";
import { logout } from "./logout";
import * as network from "./network";
import * as user from "./user";

export type { ExploreState } from "./explore";
export type { FacebookState } from "./facebook";
export type { NetworkState } from "./network";
export { getSessionKey, signIn } from "./signIn";
export { signInWithResult, type TokenResult } from "./signInWithResult";
export { switchServer } from "./switchServer";
export { MODES, type Mode, type SignedInUser, type StoredDeepLink, type UserState } from "./user";

/**
 * The slices that are shared by the widgets and screens of this package. The app combines their reducers into
 * its store.
 */
export const reduxStore = {
  clearData: { actions: { clearData } },
  explore: { actions: explore.actions, reducer: explore.reducer },
  facebook: { actions: facebook.actions, reducer: facebook.reducer },
  logout: { actions: { logout }, types: { LOGOUT: logout.type } },
  network: { actions: network.actions, reducer: network.reducer },
  user: { actions: user.actions, reducer: user.reducer },
};

/** The part of the app's state that this package knows. The app's store contains more. */
export type RootState = {
  [Slice in "explore" | "facebook" | "network" | "user"]: ReturnType<(typeof reduxStore)[Slice]["reducer"]>;
};
