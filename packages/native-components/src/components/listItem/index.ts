import { ListItem as ListItemView, SIZES } from "./ListItem";
import { HEIGHT, HEIGHT_SINGLE_LINE } from "./ListItem.styles";

export const ListItem = Object.assign(ListItemView, { HEIGHT, HEIGHT_SINGLE_LINE, SIZES });
