/*
 * Both versions of `Svg` and `Path` take these props, so callers can use them alike on phones and
 * in browsers.
 */
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type SvgProps = {
  children: ReactNode;
  height: number;
  style?: StyleProp<ViewStyle>;
  viewBox: string;
  width: number;
};

export type PathProps = { d: string; fill?: string };
