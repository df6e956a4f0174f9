import { colors } from "@quorvale/colors";
import { getFullname, getInitials } from "@quorvale/core";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { getSquarePhotoUrl } from "../../utilities/urls";
import { Photo } from "../photo";
import { Text } from "../text";
import { Touchable } from "../touchable";

type Person = {
  readonly firstname?: string | null;
  readonly lastname?: string | null;
  readonly photo?: string | null;
};

export type PersonProps = Person & {
  onPress?: () => void;
  /** The names of this `user` replace `firstname` and `lastname`, even if they are empty. */
  user?: Person | null;
};

type PersonCircleProps = PersonProps & {
  /** Shown for a person who has neither a photo nor a name. */
  children?: ReactNode;
  color: string;
  containerStyle?: StyleProp<ViewStyle>;
  initialsStyle: StyleProp<TextStyle>;
  size: number;
};

const TOUCH_SIZE = 44;

const styles = StyleSheet.create({
  circle: { alignItems: "center", justifyContent: "center" },
  initials: { color: colors.white[900], textAlign: "center" },
});

/** A person's photo or, if there is none, their initials. */
export const PersonCircle = ({
  children,
  color,
  containerStyle,
  initialsStyle,
  onPress,
  size,
  ...person
}: PersonCircleProps) => {
  const photo = getSquarePhotoUrl(person.user?.photo || person.photo, size);
  const shape = { borderRadius: size / 2, height: size, width: size };
  const initials = getInitials(person);
  const picture = photo ? (
    <Photo radius={size / 2} size={size} uri={photo} />
  ) : (
    <View style={[styles.circle, shape, { backgroundColor: color }]}>
      {initials ? <Text style={[styles.initials, initialsStyle]}>{initials}</Text> : children}
    </View>
  );
  return onPress ? (
    <Touchable
      aria-label={getFullname(person) || "Profile"}
      hitSlop={Math.max(0, (TOUCH_SIZE - size) / 2)}
      onPress={onPress}
      style={containerStyle}
    >
      {picture}
    </Touchable>
  ) : (
    <View aria-hidden style={containerStyle}>
      {picture}
    </View>
  );
};
