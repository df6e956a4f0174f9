import { isPlanCancelled } from ".";

test.each([
  [true, "no plan", null],
  [false, "one that renews", { cancelsAtPeriodEnd: false, status: "active" }],
  [true, "one that ends with its period", { cancelsAtPeriodEnd: true, status: "active" }],
  [true, "one that ended at once, and is still listed", { cancelsAtPeriodEnd: false, status: "canceled" }],
])("it is %s that a member with %s has cancelled", (isCancelled, _, subscription) => {
  expect(isPlanCancelled({ subscription })).toBe(isCancelled);
});
