/**
 * The library's screens, each as a component that loads itself when it is first opened:
 * `export const EventProfile = loadable(() => import("./eventProfile").then((m) => m.EventProfile));`
 */
export {};
