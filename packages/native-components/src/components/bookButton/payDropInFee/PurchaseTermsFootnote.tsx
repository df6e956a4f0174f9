/*
 * Renders the legal footnote under a purchase: `price` is inserted as given, so the caller formats
 * it, and the trailing no-break space keeps the terms links attached to the word before them.
 */
import { useThemeStyles } from "../../../hooks/useTheme";
import { TermsLinks } from "../../termsLinks";
import { Text } from "../../text";
import { stylesheets } from "./PayDropInFee.styles";

/** Tells the member what they agree to by paying. */
export const PurchaseTermsFootnote = ({ price }: { price: string }) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <Text size="footnote" style={themed("footnote")}>
      {`Your card will be charged a one-time amount of ${price}. By purchasing this class, you’re agreeing to Quorvale’s\u00A0`}
      <TermsLinks style={themed("link")} />.
    </Text>
  );
};
