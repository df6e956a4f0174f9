import { withTheme } from "../../hooks/withTheme";
import { LoadingBoxView } from "./LoadingBox";

/** Stands where something is still loading, in its size and shape. */
export const LoadingBox = withTheme(LoadingBoxView);
