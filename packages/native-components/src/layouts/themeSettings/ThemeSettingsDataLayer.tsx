import { useDispatch, useSelector } from "react-redux";
import { mapStateToProps } from "../../hooks/useTheme";
import { type RootState, reduxStore } from "../../reduxStore";
import type { ScreenProps } from "../../routes";
import { ThemeSettings } from "./ThemeSettings";

export const ThemeSettingsDataLayer = ({ navigation }: ScreenProps<"ThemeSettings">) => {
  const dispatch = useDispatch();
  const selectedTheme = useSelector((state: RootState) => mapStateToProps(state).theme);
  return (
    <ThemeSettings
      navigation={navigation}
      onChangeTheme={(theme) => dispatch(reduxStore.user.actions.changeTheme(theme))}
      selectedTheme={selectedTheme}
    />
  );
};
