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

/** What an address has in the place of a parameter that its page doesn't know, such as the slug of `/i/:urlSlug`. */
const MISSING = "undefined";

/**
 * Reads the values that an address, a share link or a notification has for the route's parameters. The missing ones are
 * there as absent: a page that is already open takes the new parameters into its own, and would otherwise keep an old
 * filter or an old id.
 */
export const parseParams = <Name extends RouteName>(routeName: Name, values: Values) => {
  const parsed = Object.entries(getParameters(routeName)).map(([name, { parse }]) => {
    // A query that repeats a name gives a list.
    const [value] = [values[name]].flat();
    return [name, value == null || value === MISSING ? undefined : parse?.(value)];
  });
  return { ...values, ...Object.fromEntries(parsed) } as NonNullable<RouteParams[Name]>;
};

/** Whether an address names a thing that can't exist, such as `/events/abc`. */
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

/** What may be told about a route outside the app: neither what a person typed nor functions. */
export const getReportableParams = (params: Values = {}): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(params).filter(
      ([name, value]) => !secretParams.includes(name) && typeof value !== "function" && value !== undefined,
    ),
  );

/** Turns links and the addresses of the page in a browser into routes, and routes into addresses. */
export const linking: LinkingOptions<RouteParams> = {
  prefixes: [settings.WEB_SITE_URL, "quorvale://"],
  config: {
    screens: Object.fromEntries(
      routeNames.flatMap((name) => (routes[name].path ? [[name, routes[name].path]] : [])),
    ),
  },
  getStateFromPath: (path, options) => {
    // The usual start names no screen, and needn't wait for all patterns to be made.
    if (path === "" || path === "/") return undefined;
    const route = getStateFromPath(path, options)?.routes[0];
    if (!isRouteName(route?.name)) return undefined;
    const params = parseParams(route.name, { ...route.params });
    // A route with a path keeps that address. Any other gets one that says what its page has read.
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
