import { withTheme } from "../../hooks/withTheme";
import { NotFoundView } from "./NotFound";

/** Stands in place of a page whose subject doesn't exist. */
export const NotFound = withTheme(NotFoundView);
