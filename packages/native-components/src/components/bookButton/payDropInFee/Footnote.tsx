/*
 * Renders the sentence that states the one-time charge and links to the terms, with colours from
 * the current theme.
 */
import { useTheme } from "../../../hooks/useTheme";
import { getThemeStyles } from "../../../utilities/theme";
import { TermsLinks } from "../../termsLinks";
import { Text } from "../../text";
import { stylesheets } from "./PayDropInFee.styles";

/** What the member agrees to with the payment. */
export const Footnote = ({ price }: { price: string }) => {
  const theme = useTheme();
  // The text ends in a non-breaking space, which keeps the start of the links on the same line as
  // the word before.
  return (
    <Text size="footnote" style={getThemeStyles({ styleKeys: "footnote", stylesheets, theme })}>
      {`Your card will be charged a one-time amount of ${price}. By purchasing this class, you’re agreeing to Quorvale’s\u00A0`}
      <TermsLinks style={getThemeStyles({ styleKeys: "link", stylesheets, theme })} />.
    </Text>
  );
};
