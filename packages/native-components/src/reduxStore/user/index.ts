export { MODES, type Mode, type SignedInUser, type StoredDeepLink, type UserState } from "./types";
export { actions, INITIAL_STATE, reducer } from "./user";
