import { settings } from "@quorvale/device";
import {
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type ParamListBase,
} from "@react-navigation/native";
import type { Parameter } from "./parameters";
import {
  getIdentityParamNames,
  isRouteName,
  type RouteName,
  type RouteParams,
  routeNames,
  routes,
} from "./routes";

type Values = Readonly<Record<string, unknown>>;

const getParameters = (routeName: RouteName): Readonly<Record<string, Parameter<unknown>>> =>
  routes[routeName].params ?? {};

/**
 * React Navigation writes this text into a URL in place of a missing parameter. For example, a page with the
 * path `/i/:urlSlug` can also be opened by id. Its URL then starts with `/i/undefined`.
 */
const MISSING = "undefined";

/**
 * Parses the parameters of a route, which come from a URL, a shared link or a notification. Missing
 * parameters are set to undefined, because the page may already be open. Otherwise, it would keep its old
 * filter or id.
 *
 * An invalid id of the page's own record is set to null instead, so that the page isn't found. Without an id,
 * some pages show something else, such as the user's own profile.
 */
export const parseParams = <Name extends RouteName>(routeName: Name, values: Values) => {
  const identity = getIdentityParamNames(routeName);
  const parsed = Object.entries(getParameters(routeName)).map(([name, { parse }]) => {
    // If a parameter occurs several times in the URL, its value is an array.
    const [value] = [values[name]].flat();
    if (value == null || value === MISSING) return [name, undefined];
    return [name, parse?.(value) ?? (identity.includes(name) ? null : undefined)];
  });
  return { ...values, ...Object.fromEntries(parsed) } as NonNullable<RouteParams[Name]>;
};

/** Returns whether a link names a record that can't exist, as in `/events/abc`. */
export const hasInvalidId = (routeName: RouteName, params: Values = {}): boolean => {
  const ids = getIdentityParamNames(routeName).map((name) => params[name]);
  return ids.includes(null) && ids.every((id) => id == null);
};

const getUrlParams = (routeName: RouteName, params: Values): Record<string, unknown> => {
  const parameters = getParameters(routeName);
  return Object.fromEntries(
    Object.entries(params).filter(([name, value]) => parameters[name]?.parse && value != null),
  );
};

const secretParams = ["commentText", "originalParams", "phoneNumber", "verificationCode"];

/**
 * Returns the parameters that may be sent to analytics and other outside services. Leaves out functions, and
 * everything that the user has typed.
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
    // Saves time, because the app usually starts without a path. Otherwise, React Navigation would compile
    // the path patterns of all routes.
    if (path === "" || path === "/") return undefined;
    const route = getStateFromPath(path, options)?.routes[0];
    if (!isRouteName(route?.name)) return undefined;
    const params = parseParams(route.name, { ...route.params });
    // Keeps a URL with an invalid id in the address bar as it is. Without `path`, React Navigation creates
    // the URL from the parameters.
    const originalPath = hasInvalidId(route.name, params) ? { path: route.path } : undefined;
    return { routes: [{ name: route.name, params, ...originalPath }] };
  },
  getPathFromState: (state, options) => {
    const route = state.routes[state.index ?? state.routes.length - 1];
    if (!isRouteName(route?.name)) return "/";
    const params = getUrlParams(route.name, { ...route.params });
    return getPathFromState<ParamListBase>({ routes: [{ name: route.name, params }] }, options);
  },
};
