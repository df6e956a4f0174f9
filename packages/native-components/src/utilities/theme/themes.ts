/** What a person can choose; "SYSTEM" follows the device and is never drawn itself. */
export const THEMES = { dark: "DARK", light: "LIGHT", system: "SYSTEM" } as const;

export type Theme = (typeof THEMES)[keyof typeof THEMES];
export type ResolvedTheme = Exclude<Theme, "SYSTEM">;
