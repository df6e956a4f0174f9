import { useSyncExternalStore } from "react";
import { useStore } from "react-redux";
import type { RootState } from "../../reduxStore";
import { type ResolvedTheme, THEMES, type Theme } from "../../utilities/theme";

type UserThemes = { readonly theme: Theme; readonly systemTheme: ResolvedTheme };

/**
 * Returns the theme that the user has chosen, and the theme of the device. Both need a default, because an
 * older version of the app may have stored the state without them.
 */
export const mapStateToProps = ({ user }: Pick<RootState, "user">): UserThemes => ({
  theme: Object.values(THEMES).includes(user.theme) ? user.theme : THEMES.system,
  systemTheme: user.systemTheme || THEMES.light,
});

export const getTheme = ({ theme, systemTheme }: UserThemes): ResolvedTheme =>
  theme === THEMES.system ? systemTheme : theme;

/**
 * Returns the current theme. Don't use `useSelector` here: it is several times slower, and nearly every
 * widget calls this hook.
 */
export const useTheme = (): ResolvedTheme => {
  const { getState, subscribe } = useStore<RootState>();
  return useSyncExternalStore(subscribe, () => getTheme(mapStateToProps(getState())));
};
