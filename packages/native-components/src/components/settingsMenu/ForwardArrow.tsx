import { assets } from "../../assets";
import { Picture } from "../picture";
import { stylesheets } from "./SettingsMenu.styles";

/** An arrow that points forward. It is the mirrored arrow of the back button. */
export const ForwardArrow = () => (
  <Picture height={11} source={assets.arrow} style={stylesheets.main.arrow} width={11} />
);
