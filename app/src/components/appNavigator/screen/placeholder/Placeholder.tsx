import { useThemeStyles } from "@quorvale/native-components/src/hooks/useTheme";
import { useEffect, useState } from "react";
import { ActivityIndicator, View } from "react-native";
import { stylesheets } from "./Placeholder.styles";

/** Most screens are there sooner, and a sign that comes and goes would only flicker. */
const WAIT_BEFORE_SIGN = 400;

export const Placeholder = () => {
  const themed = useThemeStyles(stylesheets);
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), WAIT_BEFORE_SIGN);
    return () => clearTimeout(timer);
  }, []);
  return <View style={themed("screen")}>{isLong && <ActivityIndicator accessibilityLabel="Loading" />}</View>;
};
