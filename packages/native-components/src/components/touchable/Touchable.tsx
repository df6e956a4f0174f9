import { TouchableOpacity, type TouchableOpacityProps } from "react-native";
import { TouchArea } from "./TouchArea";

/**
 * What every control is built on: a button that fades while it is pressed. One that is drawn smaller than 44 points
 * reaches them with `hitSlop`, in the browser too.
 */
export const Touchable = ({
  accessibilityRole = "button",
  children,
  hitSlop,
  ...props
}: TouchableOpacityProps) => (
  <TouchableOpacity
    accessibilityRole={accessibilityRole}
    activeOpacity={0.8}
    hitSlop={hitSlop}
    {...props}
    // A chosen button is "selected" on phones and "pressed" in browsers.
    {...(accessibilityRole === "button" && { "aria-pressed": props["aria-selected"] })}
  >
    <TouchArea hitSlop={hitSlop} style={props.style} />
    {children}
  </TouchableOpacity>
);
