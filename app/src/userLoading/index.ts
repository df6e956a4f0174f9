export { addPlanAndReferralCode } from "./addPlanAndReferralCode";
export { loadUser, showOfflineAlert, userQuery } from "./loadUser";
