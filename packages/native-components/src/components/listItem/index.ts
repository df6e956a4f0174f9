import { withTheme } from "../../hooks/withTheme";
import { ListItemView, SIZES } from "./ListItem";
import { HEIGHT, HEIGHT_SINGLE_LINE } from "./ListItem.styles";

export const ListItem = Object.assign(withTheme(ListItemView), { HEIGHT, HEIGHT_SINGLE_LINE, SIZES });
