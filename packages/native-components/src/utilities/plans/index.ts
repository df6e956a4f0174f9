export {
  findInstructorSubscription,
  getActivePlan,
  getBillingDate,
  getCurrentPlanName,
  getIsOnSale,
  getIsSubscriptionActive,
  getPlanName,
  PLAN_CARDS,
  type SoldPlan,
} from "./plans";
export {
  CARD_DECLINE_TEXTS,
  CARD_DECLINED,
  getIsCancelled,
  getPurchaseOutcome,
  getRejectionText,
  NOT_ON_SALE,
  OUTCOME_UNKNOWN,
  TRIAL_IS_OVER,
} from "./purchases";
