/*
 * Shows the subscribe button in five states, each made from the same props and the same active
 * subscription with small overrides.
 */
import { View } from "react-native";
import { SubscribeButton } from "./SubscribeButton";

const subscription = {
  id: 1,
  cancelsAtPeriodEnd: false,
  currentPeriodEndTime: null,
  instructorProduct: null,
  status: "active",
} as const;

/**
 * Without a subscription, these props give the label "Subscribe for $9.99". `isCancelling`
 * replaces the label, and `isDisabled` adds the loading state.
 */
const props = {
  instructorProduct: { id: 1, price: 999 },
  isCancelling: false,
  isDisabled: false,
  isRenewing: false,
  onPress: () => {},
};

export const states = {
  plain: (
    <View style={{ alignItems: "flex-start", gap: 8 }}>
      <SubscribeButton {...props} />
      <SubscribeButton {...props} includePrice={false} size="CONDENSED" />
      <SubscribeButton {...props} subscription={subscription} />
      <SubscribeButton {...props} subscription={{ ...subscription, cancelsAtPeriodEnd: true }} />
      <SubscribeButton {...props} isCancelling isDisabled subscription={subscription} />
    </View>
  ),
};
