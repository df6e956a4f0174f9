import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useThemeStyles } from "../../../hooks/useTheme";
import { Text } from "../../text";
import { stylesheets } from "./Landing.styles";

type SectionProps = { children: ReactNode };

const { main } = stylesheets;

/** A section of the modal's first step, with a line below it. */
export const Section = ({ children }: SectionProps) => {
  const themed = useThemeStyles(stylesheets);
  return <View style={themed("section")}>{children}</View>;
};

export const SectionTitle = ({ style, title }: { style?: StyleProp<ViewStyle>; title: string }) => (
  <View style={[main.sectionContent, style]}>
    <Text role="heading" style={main.sectionTitle}>
      {title}
    </Text>
  </View>
);
