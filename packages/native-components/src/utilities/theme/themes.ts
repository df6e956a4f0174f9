/**
 * The themes that users can choose. "SYSTEM" stands for the theme of the device, so the app always renders in
 * one of the other two.
 */
export const THEMES = { dark: "DARK", light: "LIGHT", system: "SYSTEM" } as const;

export type Theme = (typeof THEMES)[keyof typeof THEMES];
export type ResolvedTheme = Exclude<Theme, "SYSTEM">;
