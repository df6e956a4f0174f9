/*
 * Builds the Redux slice that stores the search criteria, the chosen day, the time of the last
 * refresh and which overlays are open. The open and close reducers come from one factory, while a
 * search is replaced as a whole, either by `performSearch` or by `clearSearch`. Logging out brings
 * back the initial state.
 */
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { logout } from "../logout";

/**
 * The state of the Explore home screen: its map and list, its search, and whether the user has answered the
 * update prompt.
 */
export type ExploreState = {
  activity: unknown;
  /**
   * In Unix seconds. The initial value is a local midnight.
   */
  dateUnix: number;
  hasSeenUpgradeModal: boolean;
  isLoadingClasses: boolean;
  /**
   * In Unix seconds, and null until the first `refreshData`.
   */
  lastRefreshUnix: number | null;
  searchText: string;
  selectedCity: unknown;
  showAllGyms: boolean;
  showDistancePicker: boolean;
  showMap: boolean;
  showSearching: boolean;
  showTimePicker: boolean;
  useCurrentLocation: boolean;
};

type Search = Pick<ExploreState, "activity" | "searchText" | "selectedCity" | "useCurrentLocation">;

/**
 * Converts milliseconds and rounds down, so 1,700,000,000,999 becomes 1,700,000,000.
 */
const toUnixSeconds = (time: number) => Math.floor(time / 1000);

/**
 * Shared by the initial state and `clearSearch`, so that clearing a search restores exactly the
 * fields that the app starts with.
 */
const EMPTY_SEARCH = {
  activity: null,
  searchText: "",
  selectedCity: null,
  showSearching: false,
  useCurrentLocation: true,
};

export const INITIAL_STATE: ExploreState = {
  ...EMPTY_SEARCH,
  dateUnix: toUnixSeconds(new Date().setHours(0, 0, 0, 0)),
  hasSeenUpgradeModal: false,
  isLoadingClasses: false,
  lastRefreshUnix: null,
  showAllGyms: false,
  showDistancePicker: false,
  showMap: false,
  showTimePicker: false,
};

type Flag = "showAllGyms" | "showDistancePicker" | "showMap" | "showSearching" | "showTimePicker";

/**
 * Returns a reducer that sets one flag. It may assign to `state`, because Redux Toolkit passes it
 * an Immer draft.
 */
const openOrCloseModal = (flag: Flag, isOpen: boolean) => (state: ExploreState) => {
  state[flag] = isOpen;
};

export const { actions, reducer } = createSlice({
  name: "quorvale/explore",
  initialState: INITIAL_STATE,
  reducers: {
    // Also closes the search, but keeps the day, the map and the other flags.
    clearSearch: (state) => ({ ...state, ...EMPTY_SEARCH }),
    closeDistancePicker: openOrCloseModal("showDistancePicker", false),
    closeMap: openOrCloseModal("showMap", false),
    closeSearching: openOrCloseModal("showSearching", false),
    closeShowAllGyms: openOrCloseModal("showAllGyms", false),
    closeTimePicker: openOrCloseModal("showTimePicker", false),
    openDistancePicker: openOrCloseModal("showDistancePicker", true),
    openMap: openOrCloseModal("showMap", true),
    openSearching: openOrCloseModal("showSearching", true),
    openShowAllGyms: openOrCloseModal("showAllGyms", true),
    openTimePicker: openOrCloseModal("showTimePicker", true),
    // Closes the search as well. `useCurrentLocation` follows from the city, whatever the payload
    // contains: it is true without a city, and false with one.
    performSearch: (state, { payload }: PayloadAction<Search>) => ({
      ...state,
      activity: payload.activity,
      searchText: payload.searchText,
      selectedCity: payload.selectedCity,
      showSearching: false,
      useCurrentLocation: payload.selectedCity == null,
    }),
    refreshData: (state) => {
      state.lastRefreshUnix = toUnixSeconds(Date.now());
    },
    // Stores the number as it is, so the caller has to pass seconds, not milliseconds.
    setDay: (state, { payload }: PayloadAction<number>) => {
      state.dateUnix = payload;
    },
    setHasSeenUpgradeModal: (state, { payload }: PayloadAction<{ hasSeenUpgradeModal: boolean }>) => {
      state.hasSeenUpgradeModal = payload.hasSeenUpgradeModal;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(logout, () => INITIAL_STATE);
  },
});
