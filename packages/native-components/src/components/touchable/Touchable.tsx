import { TouchableOpacity } from "react-native";
import { HitSlopArea } from "./HitSlopArea";
import { isAccidentalDoubleTap } from "./isAccidentalDoubleTap";
import type { TouchableProps } from "./types";

const sendingStyle = { opacity: 0.5 };

/**
 * What every control is built on: a button that fades while it is pressed. One that is drawn smaller than 44 points
 * reaches them with `hitSlop`, in the browser too. Whoever taps everything twice has pressed once.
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
    // The platform's event stays here: a handler may well take something else, which it would be mistaken for.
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
    // A chosen button is "selected" on phones and "pressed" in browsers.
    {...(accessibilityRole === "button" && { "aria-pressed": props["aria-selected"] })}
  >
    <HitSlopArea hitSlop={hitSlop} style={props.style} />
    {children}
  </TouchableOpacity>
);
