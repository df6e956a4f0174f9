export { formatCount, shortNumber } from "./counts";
export { GRAPHQL_ENUMS } from "./graphqlEnums";
export {
  type BusinessHours,
  businessHours,
  classTime,
  formatMinutes,
  getGymOpenClosedText,
  type HoursSlot,
  time,
  timeRange,
} from "./hours";
export { addImageParams, type ImageParams } from "./images";
export { filterOutUsersWithoutNames, getFullname, getInitials, type NameSource } from "./names";
export {
  ALL_STAR_PLAN,
  PRO_PLAN,
  ROOKIE_PLAN,
  STRIPE_ALLSTAR_ID,
  STRIPE_PRO_ID,
  STRIPE_ROOKIE_ID,
  SUBSCRIPTION_STATUSES,
  SUBSCRIPTION_TYPES,
} from "./plans";
