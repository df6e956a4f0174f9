import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";

type SectionLinkProps = {
  /** Whether the section is expanded. Undefined if the link opens another screen. */
  isExpanded?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  text: string;
};

const styles = StyleSheet.create({
  link: { alignSelf: "center" },
  text: { opacity: 0.8, textDecorationLine: "underline" },
});

/** The link at the end of a section that only shows part of its content. A press shows the rest. */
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
