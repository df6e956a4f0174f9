import { assets } from "../../assets";
import { useTheme } from "../../hooks/useTheme";
import { getThemeColor } from "../../utilities/theme";
import { Picture } from "../picture";
import { stylesheets } from "./SettingsMenu.styles";

/** The arrow of the back button, mirrored. */
export const ForwardArrow = () => {
  const theme = useTheme();
  return (
    <Picture
      color={getThemeColor({ key: "text", theme })}
      height={11}
      source={assets.arrow}
      style={stylesheets.main.arrow}
      width={11}
    />
  );
};
