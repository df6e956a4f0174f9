import { useSyncExternalStore } from "react";
import { useStore } from "react-redux";
import type { RootState } from "../../reduxStore";
import { type ResolvedTheme, THEMES, type Theme } from "../../utilities/theme";

type UserThemes = { readonly theme: Theme; readonly systemTheme: ResolvedTheme };

/** What the person chose and what the device shows. Either can be missing in a stored state. */
export const mapStateToProps = ({ user }: Pick<RootState, "user">): UserThemes => ({
  theme: Object.values(THEMES).includes(user.theme) ? user.theme : THEMES.system,
  systemTheme: user.systemTheme || THEMES.light,
});

export const getTheme = ({ theme, systemTheme }: UserThemes): ResolvedTheme =>
  theme === THEMES.system ? systemTheme : theme;

/** Nearly every widget draws with it: `useSelector` would cost each of them several times as much. */
export const useTheme = (): ResolvedTheme => {
  const { getState, subscribe } = useStore<RootState>();
  return useSyncExternalStore(subscribe, () => getTheme(mapStateToProps(getState())));
};
