import { withTheme } from "../../../hooks/withTheme";
import { SkeletonView } from "./Skeleton";

/** Stands in place of the page while it loads, in its shape. */
export const Skeleton = withTheme(SkeletonView);
