import { withTheme } from "../../hooks/withTheme";
import { HeaderView } from "./Header";

export const Header = withTheme(HeaderView);
