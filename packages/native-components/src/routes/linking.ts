import { settings } from "@quorvale/device";
import {
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type ParamListBase,
} from "@react-navigation/native";
import type { Parameter } from "./parameters";
import { isRouteName, type RouteName, type RouteParams, routeNames, routes } from "./routes";

type Values = Readonly<Record<string, unknown>>;

const getParameters = (routeName: RouteName): Readonly<Record<string, Parameter<unknown>>> =>
  routes[routeName].params ?? {};

/**
 * React Navigation writes this into a URL in place of a missing path parameter. For example, the page of `/i/:urlSlug` can also
 * be opened by an id, without a slug.
 */
const MISSING = "undefined";

/**
 * Parses the route's parameters from the values in a URL, a shared link or a notification. Missing parameters are included as
 * undefined: otherwise, a page that is already open would keep an old filter or id, as the new parameters are merged into its
 * current ones.
 */
export const parseParams = <Name extends RouteName>(routeName: Name, values: Values) => {
  const parsed = Object.entries(getParameters(routeName)).map(([name, { parse }]) => {
    // A parameter that occurs several times in the query string is an array.
    const [value] = [values[name]].flat();
    return [name, value == null || value === MISSING ? undefined : parse?.(value)];
  });
  return { ...values, ...Object.fromEntries(parsed) } as NonNullable<RouteParams[Name]>;
};

/** Whether a URL contains an id that can't exist, as in `/events/abc`. */
const hasInvalidPathParams = (routeName: RouteName, params: Values): boolean =>
  Object.keys(params).some(
    (name) => params[name] === undefined && routes[routeName].path?.includes(`:${name}`),
  );

const getUrlParams = (routeName: RouteName, params: Values): Record<string, unknown> => {
  const parameters = getParameters(routeName);
  return Object.fromEntries(
    Object.entries(params).filter(([name, value]) => parameters[name]?.parse && value != null),
  );
};

const secretParams = ["commentText", "originalParams", "phoneNumber", "verificationCode"];

/**
 * Returns the parameters that may be reported to services outside the app. Functions and texts that the user has typed are left
 * out.
 */
export const getReportableParams = (params: Values = {}): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(params).filter(
      ([name, value]) => !secretParams.includes(name) && typeof value !== "function" && value !== undefined,
    ),
  );

/** Converts links and the browser's URLs into routes, and routes into URLs. */
export const linking: LinkingOptions<RouteParams> = {
  prefixes: [settings.WEB_SITE_URL, "quorvale://"],
  config: {
    screens: Object.fromEntries(
      routeNames.flatMap((name) => (routes[name].path ? [[name, routes[name].path]] : [])),
    ),
  },
  getStateFromPath: (path, options) => {
    // The app usually starts without a path. Returning early saves compiling the patterns of all routes.
    if (path === "" || path === "/") return undefined;
    const route = getStateFromPath(path, options)?.routes[0];
    if (!isRouteName(route?.name)) return undefined;
    const params = parseParams(route.name, { ...route.params });
    // A URL with an invalid id stays as it is, because React Navigation uses the `path` of a route as its URL. All other URLs are
    // created from the parsed parameters.
    const originalPath = hasInvalidPathParams(route.name, params) ? { path: route.path } : undefined;
    return { routes: [{ name: route.name, params, ...originalPath }] };
  },
  getPathFromState: (state, options) => {
    const route = state.routes[state.index ?? state.routes.length - 1];
    if (!isRouteName(route?.name)) return "/";
    const params = getUrlParams(route.name, { ...route.params });
    return getPathFromState<ParamListBase>({ routes: [{ name: route.name, params }] }, options);
  },
};
