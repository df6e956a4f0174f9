import { useEffect } from "react";
import { type ColorSchemeName, useColorScheme } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { type RootState, reduxStore } from "../../reduxStore";
import { type ResolvedTheme, THEMES } from "../../utilities/theme";

/** Returns the theme of the device, which is light if the device has no preference. */
export const getSystemTheme = (colorScheme: ColorSchemeName | null | undefined): ResolvedTheme =>
  colorScheme === "dark" ? THEMES.dark : THEMES.light;

/** Keeps the system theme in the store up to date with the device. */
export const SystemTheme = () => {
  const dispatch = useDispatch();
  const storedTheme = useSelector(({ user }: RootState) => user.systemTheme);
  const theme = getSystemTheme(useColorScheme());
  useEffect(() => {
    dispatch(reduxStore.user.actions.setSystemTheme(theme));
    // `storedTheme` is a dependency because signing out resets it.
  }, [dispatch, storedTheme, theme]);
  return null;
};
