import { colors } from "@quorvale/colors";
import { GRAPHQL_ENUMS, SUBSCRIPTION_STATUSES } from "@quorvale/core";
import dayjs from "dayjs";

const { virtual, virtual_plus_venue } = GRAPHQL_ENUMS.STRIPE_PLANS;

const VIRTUAL_PERKS = ["Unlimited Live Classes", "Unlimited On-Demand Classes"];

type PlanCard = {
  color: "green" | "orange";
  perks: readonly string[];
  /** A text only: the server charges its own. */
  price: string;
  region?: string;
  textColor: string;
  title: string;
};

/** What is told of the plans that are sold, in the order in which they are offered. */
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

/** Of the others, which are no longer sold, members may still have one. */
export const isPlanOnSale = ({
  accessFlags,
  planName,
}: {
  accessFlags: readonly string[];
  planName: string;
}): boolean =>
  Object.hasOwn(PLAN_CARDS, planName) && !(planName === virtual && accessFlags.includes("HIDE_VIRTUAL_PLAN"));

/** All plans but the virtual one open the venues. */
export const getPlanName = (plan?: string | null): string =>
  PLAN_CARDS[plan === virtual ? virtual : virtual_plus_venue].title;

const INACTIVE_STATUSES: readonly (string | null)[] = Object.values(SUBSCRIPTION_STATUSES.INACTIVE);

type Subscription = { readonly status: string | null };

/**
 * Whether a subscription, to a plan or to an instructor, gives what it was bought for. The server may also tell of those that
 * have ended, or whose first payment failed.
 */
export const isSubscriptionActive = ({ status }: Subscription): boolean =>
  !INACTIVE_STATUSES.includes(status);

type InstructorSubscription = Subscription & {
  readonly instructorProduct: { readonly instructor: { readonly id: number } | null } | null;
};

/** Somebody's running subscription to the instructor. Earlier ones may be listed before it. */
export const findInstructorSubscription = <Found extends InstructorSubscription>(
  instructorId: number | null,
  subscriptions?: readonly Found[] | null,
): Found | undefined =>
  subscriptions?.find(
    (subscription) =>
      isSubscriptionActive(subscription) && subscription.instructorProduct?.instructor?.id === instructorId,
  );

/** The plan that a member has now. */
export const getActivePlan = <Plan extends Subscription>(
  member?: { readonly subscription: Plan | null } | null,
): Plan | null => {
  const plan = member?.subscription;
  return plan && isSubscriptionActive(plan) ? plan : null;
};

/** The card that stands for the member's plan; null for whoever has none. */
export const getCurrentPlanName = (
  subscription?: { readonly plan?: string | null } | null,
): SoldPlan | null => {
  if (!subscription?.plan) return null;
  return subscription.plan === virtual ? virtual : virtual_plus_venue;
};

/** When a plan is charged again or, once it is cancelled, when it ends. */
export const formatBillingDate = (nextBillingDate?: number | null): string | null =>
  nextBillingDate == null ? null : dayjs.unix(nextBillingDate).format("MMM DD, YYYY");
