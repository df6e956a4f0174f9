import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";

type SectionLinkProps = {
  /** Whether it shows more of the section itself, and does so now. */
  isExpanded?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  text: string;
};

const styles = StyleSheet.create({
  link: { alignSelf: "center" },
  text: { opacity: 0.8, textDecorationLine: "underline" },
});

/** Leads from a section, which shows only a part, to all of it. */
export const SectionLink = ({ isExpanded, onPress, style, text }: SectionLinkProps) => (
  <Touchable
    accessibilityRole={isExpanded === undefined ? "link" : "button"}
    aria-expanded={isExpanded}
    hitSlop={13}
    onPress={onPress}
    style={[styles.link, style]}
  >
    <Text style={styles.text}>{text}</Text>
  </Touchable>
);
