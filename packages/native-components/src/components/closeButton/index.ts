import { withTheme } from "../../hooks/withTheme";
import { CloseButtonView } from "./CloseButton";
import { HEIGHT } from "./CloseButton.styles";

export const CloseButton = Object.assign(withTheme(CloseButtonView), { HEIGHT });
