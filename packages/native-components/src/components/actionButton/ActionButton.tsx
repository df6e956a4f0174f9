/*
 * Draws the button from its props alone and keeps no state. The parent passes `isPressed` and gets
 * the press events back through the touchable, so a press changes the background and the default
 * colors on the next render. Disabled colors win over the caller's colors, which in turn win over
 * the theme's pressed and normal ones.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { getThemeColor } from "../../utilities/theme";
import { Icon, type IconName } from "../icon";
import { Text } from "../text";
import { Touchable, type TouchableProps } from "../touchable";
import { stylesheets } from "./ActionButton.styles";
import { type Color, getContentColor } from "./ActionButton.utils";

export type ActionButtonProps = Pick<
  TouchableProps,
  "accessibilityRole" | "aria-label" | "aria-selected" | "onPress"
> & {
  /** The caption below the icon. */
  children?: ReactNode;
  icon: IconName;
  /**
   * Without a value the icon takes the same theme color as the caption. A given color also stays
   * the same while the button is pressed.
   */
  iconColor?: Color | null;
  textColor?: Color | null;
  isDisabled?: boolean | null;
  /** The button shows a dot if this is greater than 0. */
  notificationCount?: number | null;
  /**
   * Has no effect while the count is null or 0, because the number is drawn inside the dot.
   */
  showNotificationNumber?: boolean | null;
};

type ActionButtonViewProps = ActionButtonProps & {
  isPressed: boolean;
  onPressIn: () => void;
  onPressOut: () => void;
};

/**
 * The remaining props, including the press handlers, are spread first on the touchable, so they
 * can't replace its `disabled` or `style`.
 */
export const ActionButton = ({
  children,
  icon,
  iconColor,
  isDisabled,
  isPressed,
  notificationCount,
  showNotificationNumber,
  textColor,
  ...touchableProps
}: ActionButtonViewProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  return (
    <Touchable
      {...touchableProps}
      activeOpacity={1}
      disabled={isDisabled ?? false}
      style={stylesheets.main.touchArea}
    >
      <View style={themed(["container", isPressed && "containerPressed"])}>
        <Icon
          color={
            isDisabled
              ? getThemeColor({ key: "components.actionButton.disabledIconColor", theme })
              : getContentColor({ color: iconColor, isPressed, theme })
          }
          name={icon}
        />
        {(notificationCount ?? 0) > 0 && (
          <View style={stylesheets.main.notification}>
            {showNotificationNumber && (
              <Text style={stylesheets.main.notificationText}>{notificationCount}</Text>
            )}
          </View>
        )}
        <Text
          numberOfLines={1}
          size="footnote"
          style={[
            stylesheets.main.text,
            { color: getContentColor({ color: textColor, isDisabled, isPressed, theme }) },
          ]}
        >
          {children}
        </Text>
      </View>
    </Touchable>
  );
};
