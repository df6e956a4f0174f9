import type { ReactNode } from "react";
import { View } from "react-native";
import { Text } from "../../../components/text";
import { Touchable } from "../../../components/touchable";
import { useThemeStyles } from "../../../hooks/useTheme";
import type { RouteName } from "../../../routes";
import { generateGoToRoute, type Navigation } from "../../../utilities/navigation";
import { stylesheets } from "./Section.styles";

type SectionFrameProps = {
  children?: ReactNode;
  /** Whether this is the first section, which needs no border above it. */
  isFirst?: boolean;
};

type SectionProps = SectionFrameProps & {
  subtitle?: string;
  title: string;
  /** Shown on the right of the title. */
  value?: string | null;
};

const { main } = stylesheets;

export const SectionFrame = ({ children, isFirst = false }: SectionFrameProps) => {
  const themed = useThemeStyles(stylesheets);
  return <View style={!isFirst && themed("section")}>{children}</View>;
};

/** A section of the dashboard, with a title. */
export const Section = ({ children, isFirst, subtitle, title, value }: SectionProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <SectionFrame isFirst={isFirst}>
      <View style={themed("heading")}>
        <View style={main.titles}>
          <Text role="heading" size="subtitle1">
            {title}
          </Text>
          {subtitle && <Text style={main.subtitle}>{subtitle}</Text>}
        </View>
        {value && <Text size="subtitle1">{value}</Text>}
      </View>
      {children}
    </SectionFrame>
  );
};

type SectionLinkProps = {
  isCentered?: boolean;
  label: string;
  navigation: Navigation;
  routeName: RouteName;
};

/** A link to the screen with the full list. The section itself only shows the first rows. */
export const SectionLink = ({ isCentered = false, label, navigation, routeName }: SectionLinkProps) => (
  <Touchable
    onPress={generateGoToRoute({ navigation, routeName })}
    style={[main.link, isCentered && main.linkCentered]}
  >
    <Text style={main.linkText}>{label}</Text>
  </Touchable>
);
