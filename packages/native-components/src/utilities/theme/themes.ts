/** The themes that users can choose. "SYSTEM" follows the device, so nothing is ever rendered in it. */
export const THEMES = { dark: "DARK", light: "LIGHT", system: "SYSTEM" } as const;

export type Theme = (typeof THEMES)[keyof typeof THEMES];
export type ResolvedTheme = Exclude<Theme, "SYSTEM">;
