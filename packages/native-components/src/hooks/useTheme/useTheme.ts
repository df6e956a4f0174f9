import { useSyncExternalStore } from "react";
import { useStore } from "react-redux";
import type { RootState } from "../../reduxStore";
import { type ResolvedTheme, THEMES, type Theme } from "../../utilities/theme";

type UserThemes = { readonly theme: Theme; readonly systemTheme: ResolvedTheme };

/**
 * Returns the theme that the user has chosen, and that of the device. State that an older version has stored may lack either of
 * them.
 */
export const mapStateToProps = ({ user }: Pick<RootState, "user">): UserThemes => ({
  theme: Object.values(THEMES).includes(user.theme) ? user.theme : THEMES.system,
  systemTheme: user.systemTheme || THEMES.light,
});

export const getTheme = ({ theme, systemTheme }: UserThemes): ResolvedTheme =>
  theme === THEMES.system ? systemTheme : theme;

/** Returns the current theme. Nearly every widget calls this hook, and `useSelector` would be several times slower. */
export const useTheme = (): ResolvedTheme => {
  const { getState, subscribe } = useStore<RootState>();
  return useSyncExternalStore(subscribe, () => getTheme(mapStateToProps(getState())));
};
