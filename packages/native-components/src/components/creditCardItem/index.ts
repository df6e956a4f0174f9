import { withTheme } from "../../hooks/withTheme";
import { CreditCardItemView } from "./CreditCardItem";

/** A stored card among others, which belong into a "radiogroup". */
export const CreditCardItem = withTheme(CreditCardItemView);
