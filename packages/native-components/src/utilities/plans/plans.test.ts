import { isCardError, isPlanCancelled } from ".";

test.each([
  [true, "no plan", null],
  [false, "a plan that renews", { cancelsAtPeriodEnd: false, status: "active" }],
  [true, "a plan that ends after the current period", { cancelsAtPeriodEnd: true, status: "active" }],
  [
    true,
    "a plan that has ended immediately, but is still listed",
    { cancelsAtPeriodEnd: false, status: "canceled" },
  ],
])("isPlanCancelled is %s for a member with %s", (isCancelled, _, subscription) => {
  expect(isPlanCancelled({ subscription })).toBe(isCancelled);
});

test.each([
  ["Your card has insufficient funds", true],
  ["Two of your cards have expired", true],
  ["Cardio Blast is already full", false],
])('the error "%s" is about a card: %s', (message, isAboutCard) => {
  expect(isCardError({ message, name: "Error" })).toBe(isAboutCard);
});
