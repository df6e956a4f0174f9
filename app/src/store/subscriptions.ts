import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/**
 * The states of the connection for live updates. There is another constant with this name, for the states of
 * plans.
 */
const SUBSCRIPTION_STATUSES = {
  connected: "CONNECTED",
  disconnected: "DISCONNECTED",
  reconnected: "RECONNECTED",
} as const;

type SubscriptionStatus = (typeof SUBSCRIPTION_STATUSES)[keyof typeof SUBSCRIPTION_STATUSES];

type SubscriptionsState = {
  isDisconnected: boolean;
  /** In Unix seconds. */
  lastSubscriptionReceivedTime: number | null;
  subscriptionStatus: SubscriptionStatus;
};

const initialState: SubscriptionsState = {
  isDisconnected: false,
  lastSubscriptionReceivedTime: null,
  subscriptionStatus: SUBSCRIPTION_STATUSES.disconnected,
};

export const { actions, reducer } = createSlice({
  name: "subscriptions",
  initialState,
  reducers: {
    setSubscriptionReceived: (state) => {
      state.lastSubscriptionReceivedTime = Math.floor(Date.now() / 1000);
    },
    setSubscriptionStatus: (state, { payload }: PayloadAction<SubscriptionStatus>) => {
      state.subscriptionStatus = payload;
    },
  },
});
