export {
  findInstructorSubscription,
  formatBillingDate,
  getActivePlan,
  getCurrentPlanName,
  getPlanName,
  isPlanOnSale,
  isSubscriptionActive,
  PLAN_CARDS,
  type SoldPlan,
} from "./plans";
export {
  CARD_DECLINED_TEXT,
  getCardDeclineText,
  getPlanRejectionText,
  isCardError,
  isPlanCancelled,
  NOT_ON_SALE_TEXT,
  PAYMENT_UNKNOWN_TEXT,
  TRIAL_USED_TEXT,
  verifyPurchase,
} from "./purchases";
