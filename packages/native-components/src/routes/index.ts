export { getReportableParams, hasInvalidId, linking, parseParams } from "./linking";
export {
  generateSetIntegerAsString,
  validateBoolean,
  validateDayPicker,
  validateFormat,
  validateInteger,
  validateRecordId,
  validateStartTime,
} from "./parsers";
export {
  getIdentityParamNames,
  isRouteName,
  type RepeatRule,
  type RouteName,
  type RouteParams,
  routeNames,
  routes,
} from "./routes";
export type { GetGeoLocation, ScreenProps } from "./screenProps";
