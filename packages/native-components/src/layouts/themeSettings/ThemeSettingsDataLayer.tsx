/*
 * Reads the selected theme from the Redux store and dispatches a change when a row is pressed. The
 * selector then returns the new theme, which moves the mark in the list.
 */
import { useDispatch, useSelector } from "react-redux";
import { mapStateToProps } from "../../hooks/useTheme";
import { type RootState, reduxStore } from "../../reduxStore";
import { ThemeSettings } from "./ThemeSettings";

export const ThemeSettingsDataLayer = () => {
  const dispatch = useDispatch();
  const selectedTheme = useSelector((state: RootState) => mapStateToProps(state).theme);
  return (
    <ThemeSettings
      onChangeTheme={(theme) => dispatch(reduxStore.user.actions.changeTheme(theme))}
      selectedTheme={selectedTheme}
    />
  );
};
