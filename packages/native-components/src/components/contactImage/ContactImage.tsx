/*
 * Turns a size name into a diameter and a matching text style, and leaves the drawing to
 * `PersonCircle`.
 */
import { colors } from "@quorvale/colors";
import type { StyleProp, ViewStyle } from "react-native";
import { PersonCircle, type PersonProps } from "../personCircle";
import { DIAMETERS, initialsStyles } from "./ContactImage.styles";

type ContactImageProps = PersonProps & {
  containerStyle?: StyleProp<ViewStyle>;
  /** Defaults to medium. */
  size?: keyof typeof DIAMETERS | null;
};

/**
 * `size` can be null, which a default parameter wouldn't replace, so `??` falls back to medium, 40
 * points.
 */
export const ContactImage = ({ size, ...person }: ContactImageProps) => (
  <PersonCircle
    {...person}
    color={colors.blue[100]}
    initialsStyle={initialsStyles[size ?? "medium"]}
    size={DIAMETERS[size ?? "medium"]}
  />
);
