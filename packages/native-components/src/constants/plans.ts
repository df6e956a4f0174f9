import { STRIPE_ALLSTAR_ID, STRIPE_PRO_ID, STRIPE_ROOKIE_ID } from "@quorvale/core";

/** The legacy plans by id. */
export const VIP_PLANS = {
  [STRIPE_ROOKIE_ID]: {
    planId: STRIPE_ROOKIE_ID,
    title: "Rookie",
    themeColor: "#594482",
    price: 30,
    offPerMember: 0.5,
    visits: 1,
    buddyPasses: 1,
    isBeta: false,
  },
  [STRIPE_PRO_ID]: {
    planId: STRIPE_PRO_ID,
    title: "Pro",
    themeColor: "#41BB8D",
    price: 50,
    offPerMember: 1,
    visits: 3,
    buddyPasses: 2,
  },
  [STRIPE_ALLSTAR_ID]: {
    planId: STRIPE_ALLSTAR_ID,
    title: "All-Star",
    themeColor: "#F79F4D",
    price: 80,
    offPerMember: 2,
    visits: 5,
    buddyPasses: 3,
    label: "Most Popular",
    prime: true,
  },
} as const;

export const MAX_DUREZ_MEMBERS_DISPLAY = 8;
