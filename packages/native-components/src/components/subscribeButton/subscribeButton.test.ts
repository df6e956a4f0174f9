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
const cancelled = { ...subscription, cancelsAtPeriodEnd: true };
const toAnother = { ...subscription, instructorProduct: { id: 8, instructor: null } };

test.each<[string, InstructorSubscription[], string]>([
  ["nothing", [], "Subscribe for $9.99"],
  ["another subscription", [toAnother], "Subscribe for $9.99"],
  ["one that ended", [ended], "Subscribe for $9.99"],
  ["one that couldn't be charged", [{ ...cancelled, status: "past_due" }], "Subscribe for $9.99"],
  ["a new one after one that ended", [ended, subscription], "Subscribed"],
  ["a trial", [{ ...subscription, status: "trialing" }], "Subscribed"],
  ["one that is cancelled and still runs", [ended, cancelled], "Renew for $9.99"],
])("a member with %s", (_, instructorSubscriptions, text) => {
  const found = getUserSubscriptionToInstructor({ instructorProduct, instructorSubscriptions });
  const state = { includePrice: true, instructorProduct, isCancelling: false, isRenewing: false };
  expect(getButtonText({ ...state, subscription: found })).toBe(text);
});
