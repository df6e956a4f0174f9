import { withTheme } from "../../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../../utilities/theme";
import { TermsLinks } from "../../termsLinks";
import { Text } from "../../text";
import { stylesheets } from "./PayDropInFee.styles";

const FootnoteView = ({ price, theme }: { price: string; theme?: Theme }) => (
  <Text size="footnote" style={getThemeStyles({ styleKeys: "footnote", stylesheets, theme })}>
    {`Your card will be charged a one-time amount of ${price}. By purchasing this class, you’re agreeing to Quorvale’s\u00A0`}
    <TermsLinks style={getThemeStyles({ styleKeys: "link", stylesheets, theme })} />.
  </Text>
);

/** What the member agrees to with the payment. */
export const Footnote = withTheme(FootnoteView);
