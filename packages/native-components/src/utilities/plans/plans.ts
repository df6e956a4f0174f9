import { colors } from "@quorvale/colors";
import { GRAPHQL_ENUMS, SUBSCRIPTION_STATUSES } from "@quorvale/core";
import dayjs from "dayjs";

const { virtual, virtual_plus_venue } = GRAPHQL_ENUMS.STRIPE_PLANS;

const VIRTUAL_PERKS = ["Unlimited Live Classes", "Unlimited On-Demand Classes"];

type PlanCard = {
  color: "green" | "orange";
  perks: readonly string[];
  /** The price that the app shows. The server decides how much it really charges. */
  price: string;
  region?: string;
  textColor: string;
  title: string;
};

/** Texts and colors of the plans on sale, in the order in which they are shown. */
export const PLAN_CARDS = {
  [virtual]: {
    color: "green",
    perks: VIRTUAL_PERKS,
    price: "$20",
    textColor: colors.green[600],
    title: "Virtual",
  },
  [virtual_plus_venue]: {
    color: "orange",
    perks: [
      ...VIRTUAL_PERKS,
      "Unlimited Visits to Elite Venues",
      "5 Monthly Visits to All Venues",
      "3 Monthly Buddy Passes",
    ],
    price: "$80",
    region: "TESVARA VENUES ONLY",
    textColor: colors.yellow[600],
    title: "Venues",
  },
} as const satisfies Record<string, PlanCard>;

export type SoldPlan = keyof typeof PLAN_CARDS;

/** Whether members can buy the plan. Some members still have plans that are no longer sold. */
export const isPlanOnSale = ({
  accessFlags,
  planName,
}: {
  accessFlags: readonly string[];
  planName: string;
}): boolean =>
  Object.hasOwn(PLAN_CARDS, planName) && !(planName === virtual && accessFlags.includes("HIDE_VIRTUAL_PLAN"));

/** Returns the title of a plan. All plans except the virtual one have the same title. */
export const getPlanName = (plan?: string | null): string =>
  PLAN_CARDS[plan === virtual ? virtual : virtual_plus_venue].title;

const INACTIVE_STATUSES: readonly (string | null)[] = Object.values(SUBSCRIPTION_STATUSES.INACTIVE);

type Subscription = { readonly status: string | null };

/**
 * Whether a subscription to a plan or to an instructor is active. The server also returns subscriptions that
 * have ended, or whose first payment has failed.
 */
export const isSubscriptionActive = ({ status }: Subscription): boolean =>
  !INACTIVE_STATUSES.includes(status);

type InstructorSubscription = Subscription & {
  readonly instructorProduct: { readonly instructor: { readonly id: number } | null } | null;
};

/**
 * Returns the active subscription to an instructor. The list may also contain earlier subscriptions to the
 * same instructor.
 */
export const findInstructorSubscription = <Found extends InstructorSubscription>(
  instructorId: number | null,
  subscriptions?: readonly Found[] | null,
): Found | undefined =>
  subscriptions?.find(
    (subscription) =>
      isSubscriptionActive(subscription) && subscription.instructorProduct?.instructor?.id === instructorId,
  );

/** Returns a member's plan, or null if the member has no active plan. */
export const getActivePlan = <Plan extends Subscription>(
  member?: { readonly subscription: Plan | null } | null,
): Plan | null => {
  const plan = member?.subscription;
  return plan && isSubscriptionActive(plan) ? plan : null;
};

/** Returns the key of the `PLAN_CARDS` entry for a member's plan, or null if the member has no plan. */
export const getCurrentPlanName = (
  subscription?: { readonly plan?: string | null } | null,
): SoldPlan | null => {
  if (!subscription?.plan) return null;
  return subscription.plan === virtual ? virtual : virtual_plus_venue;
};

/** Formats the date on which a plan renews. A cancelled plan ends on that date. */
export const formatBillingDate = (nextBillingDate?: number | null): string | null =>
  nextBillingDate == null ? null : dayjs.unix(nextBillingDate).format("MMM DD, YYYY");
