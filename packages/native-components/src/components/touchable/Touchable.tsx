import { TouchableOpacity } from "react-native";
import { HitSlopArea } from "./HitSlopArea";
import { isAccidentalDoubleTap } from "./isAccidentalDoubleTap";
import type { TouchableProps } from "./types";

const sendingStyle = { opacity: 0.5 };

/**
 * The base of all controls: a button that fades while it is pressed. A control that is smaller than 44 points needs a `hitSlop`
 * to reach that size, which also works in browsers. The second tap of an accidental double tap is ignored.
 */
export const Touchable = ({
  accessibilityRole = "button",
  children,
  allowsRapidPresses = false,
  hitSlop,
  isSending = false,
  onPress,
  ...props
}: TouchableProps) => (
  <TouchableOpacity
    accessibilityRole={accessibilityRole}
    activeOpacity={0.8}
    hitSlop={hitSlop}
    // The platform's event isn't passed on, because a handler could mistake it for an optional argument of its own.
    onPress={
      onPress
        ? (event) => {
            const isDoubleTap = isAccidentalDoubleTap(event);
            if (allowsRapidPresses || !isDoubleTap) onPress();
          }
        : undefined
    }
    {...props}
    {...(isSending && { disabled: true, style: [props.style, sendingStyle] })}
    // The state of a selected button is called "selected" on phones and "pressed" in browsers.
    {...(accessibilityRole === "button" && { "aria-pressed": props["aria-selected"] })}
  >
    <HitSlopArea hitSlop={hitSlop} style={props.style} />
    {children}
  </TouchableOpacity>
);
