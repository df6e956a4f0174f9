import { loadable } from "../utilities/components";

/**
 * The library's screens, each as a component that loads itself when it is first opened:
 * `export const EventProfile = loadable(() => import("./eventProfile").then((m) => m.EventProfile));`
 */
export const EventProfile = loadable(() => import("./eventProfile").then((m) => m.EventProfile));
export const Events = loadable(() => import("./events").then((m) => m.Events));
export const Explore = loadable(() => import("./explore").then((m) => m.Explore));
export const Login = loadable(() => import("./login").then((m) => m.Login));
export const MySchedule = loadable(() => import("./mySchedule").then((m) => m.MySchedule));
export const PrivacySettings = loadable(() => import("./privacySettings").then((m) => m.PrivacySettings));
export const Settings = loadable(() => import("./settings").then((m) => m.Settings));
export const Signup = loadable(() => import("./signup").then((m) => m.Signup));
export const ThemeSettings = loadable(() => import("./themeSettings").then((m) => m.ThemeSettings));
