/*
 * Stacks an optional icon and title, a description and a button in the center of the available
 * space. Each part is left out if it isn't given, and the styles from the caller come last, so
 * they override the defaults.
 */
import type { ReactNode } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Picture, type PictureSource } from "../picture";
import { Text } from "../text";
import { styles } from "./InfoScreen.styles";

type InfoScreenProps = {
  /**
   * An empty string counts as no title. The double negation turns it into `false`, as React Native
   * doesn't accept bare strings outside a `Text`. The description is treated the same way.
   */
  title?: string | null;
  titleIcon?: PictureSource | null;
  description?: string | null;
  /**
   * Rendered as it is below the texts, so it brings its own press handler.
   */
  button?: ReactNode;
  /**
   * Applies to the outer view; NoResults uses it to set a minimum height.
   */
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
};

/** A message that is shown in place of missing content, for example in an empty list. */
export const InfoScreen = ({
  button,
  description,
  descriptionStyle,
  style,
  title,
  titleIcon,
  titleStyle,
}: InfoScreenProps) => (
  <View style={[styles.screen, style]}>
    <View style={styles.titleRow}>
      {titleIcon && <Picture height={21} source={titleIcon} style={styles.titleIcon} width={21} />}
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
