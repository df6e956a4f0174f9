export {
  getBillingDate,
  getCurrentPlanName,
  getIsOnSale,
  getPlanName,
  PLAN_CARDS,
  type SoldPlan,
} from "./plans";
export { CARD_REFUSED, generateBuyPlan, getRefusalText, NOT_ON_SALE } from "./purchases";
