import { withTheme } from "../../../hooks/withTheme";
import { SectionView } from "./Section";

/** What every part of the class page below the first one stands in. */
export const Section = withTheme(SectionView);
