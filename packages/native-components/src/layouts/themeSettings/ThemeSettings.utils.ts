/*
 * Creates the labels and press handlers for the theme rows.
 */
import { THEMES, type Theme } from "../../utilities/theme";

/**
 * A value such as "DARK" becomes "Dark".
 */
export const getThemeLabel = (theme: Theme): string =>
  theme === THEMES.system ? "Automatic" : theme.charAt(0) + theme.slice(1).toLowerCase();

/**
 * The returned handler takes no arguments, so a press event never reaches `onChangeTheme`.
 */
export const generateChangeTheme =
  ({ onChangeTheme, theme }: { onChangeTheme: (theme: Theme) => void; theme: Theme }) =>
  (): void =>
    onChangeTheme(theme);
