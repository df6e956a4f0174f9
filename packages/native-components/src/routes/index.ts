export { getReportableParams, linking, parseParams } from "./linking";
export {
  generateSetIntegerAsString,
  validateBoolean,
  validateDayPicker,
  validateFormat,
  validateInteger,
  validateStartTime,
} from "./parsers";
export { isRouteName, type RepeatRule, type RouteName, type RouteParams, routeNames, routes } from "./routes";
export type { GetGeoLocation, ScreenProps } from "./screenProps";
