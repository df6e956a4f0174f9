import type { ReactNode } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { withTheme } from "../../hooks/withTheme";
import { getThemeColor, type Theme } from "../../utilities/theme";
import { Picture, type PictureSource } from "../picture";
import { Text } from "../text";
import { styles } from "./InfoScreen.styles";

type InfoScreenProps = {
  title?: string | null;
  titleIcon?: PictureSource | null;
  description?: string | null;
  button?: ReactNode;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  theme?: Theme;
};

/** Fills an area that has nothing to show. */
const InfoScreenView = ({
  button,
  description,
  descriptionStyle,
  style,
  theme,
  title,
  titleIcon,
  titleStyle,
}: InfoScreenProps) => (
  <View style={[styles.screen, style]}>
    <View style={styles.titleRow}>
      {titleIcon && (
        <Picture
          color={getThemeColor({ key: "text", theme })}
          height={21}
          source={titleIcon}
          style={styles.titleIcon}
          width={21}
        />
      )}
      {!!title && (
        <Text role="heading" style={[styles.title, titleStyle]}>
          {title}
        </Text>
      )}
    </View>
    {!!description && <Text style={[styles.description, descriptionStyle]}>{description}</Text>}
    {button}
  </View>
);

export const InfoScreen = withTheme(InfoScreenView);
