import { QUORVALE_LINKS } from "../../../constants";
import { withTheme } from "../../../hooks/withTheme";
import { generateOpenURL } from "../../../utilities/device";
import { getThemeStyles, type Theme } from "../../../utilities/theme";
import { Text } from "../../text";
import { stylesheets } from "./PayDropInFee.styles";

const FootnoteView = ({ price, theme }: { price: string; theme?: Theme }) => {
  const linkStyle = getThemeStyles({ styleKeys: "link", stylesheets, theme });
  return (
    <Text size="footnote" style={getThemeStyles({ styleKeys: "footnote", stylesheets, theme })}>
      {`Your card will be charged a one-time amount of ${price}. By purchasing this class, you’re agreeing to Quorvale’s\u00A0`}
      <Text
        onPress={generateOpenURL({ url: QUORVALE_LINKS.TERMS })}
        role="link"
        size="footnote"
        style={linkStyle}
      >
        Terms of Use
      </Text>
      {"\u00A0and\u00A0"}
      <Text
        onPress={generateOpenURL({ url: QUORVALE_LINKS.PRIVACY })}
        role="link"
        size="footnote"
        style={linkStyle}
      >
        Privacy Policy
      </Text>
      .
    </Text>
  );
};

/** What the member agrees to with the payment. */
export const Footnote = withTheme(FootnoteView);
