/*
 * Checks the button's label for seven kinds of member. Each case runs the two helpers in the order
 * that the button uses: one picks the subscription from the member's list, and the other turns it
 * into a label.
 */
import type { InstructorSubscription } from "./SubscribeButton.operations";
import { getButtonText, getUserSubscriptionToInstructor } from "./SubscribeButton.utils";

const instructorProduct = { id: 7, price: 999 };

const subscription = {
  id: 1,
  cancelsAtPeriodEnd: false,
  currentPeriodEndTime: null,
  instructorProduct: { id: 7, instructor: null },
  status: "active",
} satisfies InstructorSubscription;

const ended = { ...subscription, id: 2, status: "canceled" } satisfies InstructorSubscription;
/**
 * The status is still "active", so the label offers to renew. With "past_due", the same
 * subscription can't be renewed, and the label offers a new one.
 */
const cancelled = { ...subscription, cancelsAtPeriodEnd: true };
/**
 * Product 8 isn't product 7, so the filter drops this subscription.
 */
const toAnother = { ...subscription, instructorProduct: { id: 8, instructor: null } };

// Two cases list the ended subscription first. They would fail if the first match were returned
// instead of an active one.
test.each<[string, InstructorSubscription[], string]>([
  ["no subscription", [], "Subscribe for $9.99"],
  ["a subscription to another instructor", [toAnother], "Subscribe for $9.99"],
  ["an ended subscription", [ended], "Subscribe for $9.99"],
  ["a subscription that couldn't be charged", [{ ...cancelled, status: "past_due" }], "Subscribe for $9.99"],
  ["a new subscription after an ended one", [ended, subscription], "Subscribed"],
  ["a trial", [{ ...subscription, status: "trialing" }], "Subscribed"],
  ["a cancelled subscription that is still active", [ended, cancelled], "Renew for $9.99"],
])("the button has the right label for a member with %s", (_, instructorSubscriptions, text) => {
  const found = getUserSubscriptionToInstructor({ instructorProduct, instructorSubscriptions });
  const state = { includePrice: true, instructorProduct, isCancelling: false, isRenewing: false };
  expect(getButtonText({ ...state, subscription: found })).toBe(text);
});
