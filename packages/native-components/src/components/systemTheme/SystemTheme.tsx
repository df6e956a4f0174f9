import { useEffect } from "react";
import { type ColorSchemeName, useColorScheme } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { type RootState, reduxStore } from "../../reduxStore";
import { type ResolvedTheme, THEMES } from "../../utilities/theme";

/** A device without a preference is light. */
export const getSystemTheme = (colorScheme: ColorSchemeName | null | undefined): ResolvedTheme =>
  colorScheme === "dark" ? THEMES.dark : THEMES.light;

/** Keeps the store's system theme that of the device. */
export const SystemTheme = () => {
  const dispatch = useDispatch();
  const storedTheme = useSelector(({ user }: RootState) => user.systemTheme);
  const theme = getSystemTheme(useColorScheme());
  useEffect(() => {
    dispatch(reduxStore.user.actions.setSystemTheme(theme));
    // A sign-out forgets the stored one.
  }, [dispatch, storedTheme, theme]);
  return null;
};
