import { TouchableOpacity } from "react-native";
import { HitSlopArea } from "./HitSlopArea";
import { isAccidentalDoubleTap } from "./isAccidentalDoubleTap";
import type { TouchableProps } from "./types";

const sendingStyle = { opacity: 0.5 };

/**
 * The base of all controls: a button that fades while it is pressed. It ignores the second tap of an
 * accidental double tap. A control smaller than 44 points needs a `hitSlop` to reach that size.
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
    // Without this, Android's screen reader would read all texts of an inaccessible area, and then each of them
    // again. The controls and texts inside remain accessible.
    importantForAccessibility={props.accessible === false ? "no" : undefined}
    // Calls `onPress` without the event. A handler could mistake the event for an optional argument of its
    // own.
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
    // ARIA doesn't allow `aria-selected` on buttons. Browsers read `aria-pressed` instead, and phones
    // `accessibilityState`. Each ignores the other's property.
    {...(accessibilityRole === "button" && {
      accessibilityState: { selected: props["aria-selected"], ...props.accessibilityState },
      "aria-pressed": props["aria-selected"],
      "aria-selected": undefined,
    })}
  >
    <HitSlopArea hitSlop={hitSlop} style={props.style} />
    {children}
  </TouchableOpacity>
);
