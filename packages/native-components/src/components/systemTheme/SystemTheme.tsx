import { useEffect } from "react";
import { useColorScheme } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { type RootState, reduxStore } from "../../reduxStore";
import { THEMES } from "../../utilities/theme";

/** Keeps the store's system theme that of the device. */
export const SystemTheme = () => {
  const dispatch = useDispatch();
  const storedTheme = useSelector(({ user }: RootState) => user.systemTheme);
  const theme = useColorScheme() === "dark" ? THEMES.dark : THEMES.light;
  useEffect(() => {
    dispatch(reduxStore.user.actions.setSystemTheme(theme));
    // A sign-out forgets the stored one.
  }, [dispatch, storedTheme, theme]);
  return null;
};
