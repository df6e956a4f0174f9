/*
 * Checks the rows that `getMemberSections` returns, and where they lead. Each test goes through
 * `pressAllRows`, which presses the rows against a fake navigation and writes each one as "title:
 * screen". In its result, index 0 is the account section and index 1 the payments section.
 */
import { getMemberSections, type MemberSettingsOptions } from "./Settings.utils";

type Member = NonNullable<MemberSettingsOptions["user"]>;

/**
 * A loaded member without a plan or an instructor profile. `hasBillingAccount` is left out, so the
 * row for the card is missing unless a test adds it.
 */
const newcomer = {
  id: 7,
  firstname: "Ada",
  instructor: null,
  isEmployee: null,
  lastname: null,
  photo: null,
  subscription: null,
} as Member;

/**
 * The status decides whether the plan still counts: with "canceled", the member is expected to see
 * the same purchase row as someone without a plan.
 */
const withPlan = (plan: string, hasVenueAccess = false, status = "active") =>
  ({ subscription: { id: 1, hasVenueAccess, plan, status } }) as Partial<Member>;

/**
 * Presses every row and returns the screens that open. `user` is null for a guest, and undefined while a
 * member's data is loading.
 */
const pressAllRows = (
  user?: Partial<Member> | null,
  accessFlags: string[] = [],
  loadingState?: Pick<MemberSettingsOptions, "areFlagsLoading" | "storedUser">,
) => {
  // A new mock for each call, so that `lastCall` can't come from an earlier list of rows.
  const dispatch = jest.fn();
  // `user && ...` passes null and undefined on unchanged, which keeps the guest and the loading
  // member apart. An empty object becomes the plain `newcomer`.
  const sections = getMemberSections({
    accessFlags,
    isGuest: user === null,
    navigation: { dispatch, getState: () => undefined },
    // This does nothing, so the entry for the card row repeats the screen of the row before it.
    // With a card and no plan, it reads "Update Payment Information: Subscriptions". The tests
    // therefore look only for its title.
    openCardModal: () => {},
    switchToInstructorMode: () => {},
    user: user && { ...newcomer, ...user },
    ...loadingState,
  });
  return sections.map(({ data }) =>
    data.map(({ onPress, title }) => {
      // The placeholder row that stands in while the flags are loading has no `onPress`, so its
      // entry is the bare title.
      if (!onPress) return title;
      onPress();
      // The action names its screen either directly in the payload or in the first of its
      // `routes`, so both shapes are read.
      const { name, routes } = dispatch.mock.lastCall?.[0].payload ?? {};
      return `${title}: ${name ?? routes[0].name}`;
    }),
  );
};

const hidePlanFlag = "HIDE_VIRTUAL_PLAN";

// After the description, the user and the flags, each case lists all expected payment rows in
// order. With the flag, a virtual plan without venue access gives the purchase row for the pass
// and then the plan row. The corporate case has venue access too, but its plan is checked first,
// so it keeps the plan row.
test.each<[string, Partial<Member> | null | undefined, string[], ...string[]]>([
  ["a guest", null, [], "Purchase Subscription: Subscriptions"],
  ["a member who hasn't loaded yet", undefined, [hidePlanFlag], "Subscription: MySubscriptions"],
  ["a member without a plan", {}, [], "Purchase Subscription: Subscriptions"],
  [
    "a member whose plan has ended",
    withPlan("VIRTUAL", false, "canceled"),
    [],
    "Purchase Subscription: Subscriptions",
  ],
  ["a member with a plan", withPlan("VIRTUAL"), [], "Manage Subscription: MySubscriptions"],
  ["a guest", null, [hidePlanFlag], "Purchase Tesvara Venue Pass: TesvaraVenuePass"],
  [
    "a member with a virtual plan",
    withPlan("VIRTUAL"),
    [hidePlanFlag],
    "Purchase Tesvara Venue Pass: TesvaraVenuePass",
    "Manage Subscription: MySubscriptions",
  ],
  [
    "a member with a venue plan",
    withPlan("VIRTUAL_PLUS_VENUE", true),
    [hidePlanFlag],
    "Manage Tesvara Venue Pass: TesvaraVenuePass",
  ],
  [
    "a member with a corporate plan",
    withPlan("CORPORATE", true),
    [hidePlanFlag],
    "Manage Subscription: MySubscriptions",
  ],
  ["a member with a group plan", withPlan("LEGACY"), [hidePlanFlag], "Manage Subscription: MySubscriptions"],
])("%s (%j) with the access flags %j sees %s", (_, user, accessFlags, ...rows) => {
  expect(pressAllRows(user, accessFlags)[1]).toEqual(rows);
});

test("employees, instructors and members who can subscribe to instructors have additional rows", () => {
  // A profile alone doesn't bring the switch row: it is missing while both values are false, and
  // `isReadyForReview` is enough to show it.
  const instructor = { id: 7, isApproved: false, isReadyForReview: false };
  const findFriends = "Find Friends: AddFriends";
  expect(pressAllRows({ instructor })[0]).toEqual([findFriends]);
  expect(
    pressAllRows({ instructor: { ...instructor, isReadyForReview: true }, isEmployee: true })[0],
  ).toEqual(["Proxy Login: ProxyLogin", "Switch to Instructor Mode: InstructorDashboard", findFriends]);
  expect(pressAllRows({}, ["INSTRUCTOR_SUBSCRIPTIONS"])[1]).toContain(
    "Manage Instructor Subscriptions: ManageSubscriptions",
  );
});

test("rows that a member will probably have are already there while the data is loading", () => {
  // An undefined user means a member who is still loading. The screens are cut off at the colon,
  // because only the titles matter here.
  const listTitles = (loadingState: Parameters<typeof pressAllRows>[2]) =>
    pressAllRows(undefined, [], loadingState).flatMap((rows) => rows.map((row) => row?.replace(/:.*/, "")));
  const instructor = { id: 7, isApproved: true, isReadyForReview: true };
  expect(listTitles({ areFlagsLoading: true, storedUser: { hasBillingAccount: true, instructor } })).toEqual([
    "Switch to Instructor Mode",
    "Find Friends",
    "Subscription",
    "Manage Instructor Subscriptions",
    "Update Payment Information",
  ]);
  expect(listTitles({ storedUser: { hasBillingAccount: false, instructor: null } })).toEqual([
    "Find Friends",
    "Subscription",
  ]);
});

test("members can change the card that they pay with, unless they have a corporate plan", () => {
  const withCard = { hasBillingAccount: true };
  const getRows = (user: Partial<Member>) => pressAllRows(user)[1]?.join();
  expect(getRows(withCard)).toContain("Update Payment Information");
  expect(getRows({ ...withCard, ...withPlan("CORPORATE") })).not.toContain("Update Payment Information");
  // A corporate plan that has ended is no longer active, so it doesn't block the card row.
  const withEndedPlan = withPlan("CORPORATE", false, "canceled");
  expect(getRows({ ...withCard, ...withEndedPlan })).toContain("Update Payment Information");
});
