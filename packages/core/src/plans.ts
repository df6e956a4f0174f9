import { GRAPHQL_ENUMS } from "./graphqlEnums";

export const STRIPE_ALLSTAR_ID = "ALLSTAR_DYNAMIC";
export const STRIPE_PRO_ID = "PRO_DYNAMIC";
export const STRIPE_ROOKIE_ID = "ROOKIE_DYNAMIC";

export const ALL_STAR_PLAN = GRAPHQL_ENUMS.STRIPE_PLANS.all_star;
export const PRO_PLAN = GRAPHQL_ENUMS.STRIPE_PLANS.pro;
export const ROOKIE_PLAN = GRAPHQL_ENUMS.STRIPE_PLANS.rookie;

/** The names of the legacy plans, by plan id. */
export const SUBSCRIPTION_TYPES = Object.freeze({
  [STRIPE_ALLSTAR_ID]: ALL_STAR_PLAN,
  [STRIPE_PRO_ID]: PRO_PLAN,
  [STRIPE_ROOKIE_ID]: ROOKIE_PLAN,
});

const { active, canceled, incomplete, incomplete_expired, past_due, trialing, unpaid } =
  GRAPHQL_ENUMS.STRIPE_SUBSCRIPTION_STATUSES;

/** Billing statuses, grouped by whether the subscription counts as active. */
export const SUBSCRIPTION_STATUSES = Object.freeze({
  ACTIVE: Object.freeze({ ACTIVE: active, PAST_DUE: past_due, TRIALING: trialing, UNPAID: unpaid }),
  INACTIVE: Object.freeze({
    CANCELED: canceled,
    INCOMPLETE: incomplete,
    INCOMPLETE_EXPIRED: incomplete_expired,
  }),
});
