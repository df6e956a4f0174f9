export {
  findSubscriptionTo,
  getBillingDate,
  getCurrentPlanName,
  getIsOnSale,
  getIsRunning,
  getPlanName,
  getRunningPlan,
  PLAN_CARDS,
  type SoldPlan,
} from "./plans";
export {
  CARD_REFUSALS,
  CARD_REFUSED,
  getIsCancelled,
  getPurchaseOutcome,
  getRefusalText,
  NOT_ON_SALE,
  OUTCOME_UNKNOWN,
  TRIAL_IS_OVER,
} from "./purchases";
