import type { StyleProp, TextStyle } from "react-native";
import { QUORVALE_LINKS } from "../../constants";
import { generateOpenURL } from "../../utilities/device";
import { Text } from "../text";

type LinkProps = { label: string; style: StyleProp<TextStyle>; url: string };

const Link = ({ label, style, url }: LinkProps) => (
  <Text onPress={generateOpenURL({ url })} role="link" size="footnote" style={style}>
    {label}
  </Text>
);

/** Links to the terms that a buyer agrees to. Place them inside the `Text` of a footnote. */
export const TermsLinks = ({ style }: Pick<LinkProps, "style">) => (
  <>
    <Link label="Terms of Use" style={style} url={QUORVALE_LINKS.TERMS} />
    {/* biome-ignore lint/correctness/noReactNativeRawText: the footnote around it is a `Text`. */}
    {"\u00A0and\u00A0"}
    <Link label="Privacy Policy" style={style} url={QUORVALE_LINKS.PRIVACY} />
  </>
);
