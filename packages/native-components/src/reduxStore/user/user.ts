/*
 * Keeps the user's session and settings in a Redux slice, and wraps its mode switch in action
 * creators that report to analytics. A sign-in goes through `setAuthToken`, which drops another
 * user's record and may restore the settings that `logout` has kept. The `fetchUser` actions then
 * follow the loading of the record itself. Logging out resets everything except these kept
 * settings.
 */
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { analytics } from "../../utilities/analytics";
import { durezRefcode } from "../../utilities/codes";
import { type ResolvedTheme, THEMES, type Theme } from "../../utilities/theme";
import { logout } from "../logout";
import { type Durez, MODES, type SignedInUser, type StoredDeepLink, type UserState } from "./types";

export const INITIAL_STATE: UserState = {
  anonymousUserId: null,
  appMode: null,
  authToken: null,
  authorizedUserId: null,
  calendarId: null,
  error: null,
  fetching: false,
  keptChoices: null,
  latitude: null,
  longitude: null,
  systemTheme: THEMES.light,
  theme: THEMES.system,
  user: null,
};

/**
 * Also works while `user` is null, because spreading null adds nothing. The record then contains
 * only the given fields, and no id.
 */
const updateUser = (state: UserState, fields: SignedInUser) => {
  state.user = { ...state.user, ...fields };
};

const slice = createSlice({
  name: "quorvale/user",
  initialState: INITIAL_STATE,
  reducers: {
    changeTheme: (state, { payload }: PayloadAction<Theme>) => {
      if (!Object.values(THEMES).includes(payload)) return;
      state.theme = payload;
      // Without this, the next login would undo a theme chosen while signed out. If "dark" was
      // kept and the user now picks "light", the login restores "light".
      if (state.keptChoices) state.keptChoices.theme = payload;
    },
    clearAuthToken: (state) => {
      state.authToken = null;
    },
    clearCalendarId: (state) => {
      state.calendarId = null;
    },
    clearDeepLink: (state) => {
      delete state.deepLink;
    },
    clearUser: (state) => {
      state.user = null;
    },
    fetchUserBegin: (state) => {
      state.error = null;
      state.fetching = true;
    },
    // Removes the record but keeps the token and `authorizedUserId`.
    fetchUserFailure: (state, { payload }: PayloadAction<unknown>) => {
      state.error = payload;
      state.fetching = false;
      state.user = null;
    },
    fetchUserSuccess: (state, { payload }: PayloadAction<SignedInUser | null>) => {
      // A null payload clears this id too.
      state.authorizedUserId = payload?.id ?? null;
      state.error = null;
      state.fetching = false;
      state.user = payload;
    },
    markUserPrivate: (state) => updateUser(state, { isPrivate: true }),
    markUserPublic: (state) => updateUser(state, { isPrivate: false }),
    setAnonymousUserId: (state, { payload }: PayloadAction<{ anonymousUserId: string | null }>) => {
      state.anonymousUserId = payload.anonymousUserId;
    },
    /**
     * Don't dispatch this action with a token from a server's response. Use `signIn` instead, which ignores
     * late responses.
     */
    setAuthToken: (state, { payload }: PayloadAction<{ token: string | null; userId?: number | null }>) => {
      state.authToken = payload.token;
      // Without a user id, the current record is dropped in any case, and no settings are
      // restored.
      state.authorizedUserId = payload.userId ?? null;
      // `state.user` may still be the previous user.
      if (state.user?.id !== state.authorizedUserId) state.user = null;
      const { authorizedUserId, keptChoices } = state;
      // The kept id may itself be null, if the session ended before the id was known. Without the
      // null check, it would match a sign-in that names no user, and the settings could go to
      // somebody else.
      if (authorizedUserId !== null && keptChoices?.authorizedUserId === authorizedUserId) {
        Object.assign(state, keptChoices);
      }
      // Kept settings last for one sign-in only. If those of user 7 are kept and user 8 signs in,
      // they are discarded.
      state.keptChoices = null;
    },
    setCalendarId: (state, { payload }: PayloadAction<string | null>) => {
      state.calendarId = payload;
    },
    setGeolocation: (state, { payload }: PayloadAction<{ latitude: number; longitude: number }>) => {
      state.latitude = payload.latitude;
      state.longitude = payload.longitude;
    },
    setSystemTheme: (state, { payload }: PayloadAction<ResolvedTheme>) => {
      // Any other value leaves the previous theme in place.
      if (payload === THEMES.dark || payload === THEMES.light) state.systemTheme = payload;
    },
    setUserDurez: {
      // Computes the code while the action is created, so the reducer only stores the result. It
      // replaces a `refcode` that `durez` already has.
      prepare: (durez: Durez, user: { id: number }) => ({
        payload: { ...durez, refcode: durezRefcode.encode(durez.id, user.id) },
      }),
      reducer: (state, { payload }: PayloadAction<Durez>) => updateUser(state, { durez: payload }),
    },
    storeDeepLink: (state, { payload }: PayloadAction<StoredDeepLink>) => {
      state.deepLink = payload;
    },
    switchMode: (state, { payload }: PayloadAction<UserState["appMode"]>) => {
      state.appMode = payload;
    },
  },
  extraReducers: (builder) => {
    // Starts from `INITIAL_STATE` instead of the old state, so the token, the position and a
    // stored deep link all disappear.
    builder.addCase(logout, ({ appMode, authorizedUserId, calendarId, theme }, { payload }) => ({
      ...INITIAL_STATE,
      // If the server has ended the session, the user gets these settings back at the next login.
      keptChoices: payload?.keepsServer ? { appMode, authorizedUserId, calendarId, theme } : null,
    }));
  },
});

/**
 * Takes `switchMode` out of the exported actions, so that callers have to use the two creators
 * below, which also record the event.
 */
const { switchMode, ...plainActions } = slice.actions;

export const actions = {
  ...plainActions,
  // The event is sent when the action is created, so call this only to dispatch the result at
  // once.
  switchToConsumerMode: () => {
    analytics.track("switch_to_consumer_mode");
    return switchMode(MODES.consumer);
  },
  switchToInstructorMode: () => {
    analytics.track("switch_to_instructor_mode");
    return switchMode(MODES.instructor);
  },
};

export const { reducer } = slice;
