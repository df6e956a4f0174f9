import { assets } from "../../assets";
import { useTheme } from "../../hooks/useTheme";
import { getThemeColor } from "../../utilities/theme";
import { Picture } from "../picture";
import { stylesheets } from "./SettingsMenu.styles";

/** An arrow that points forward. It is the mirrored arrow of the back button. */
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
