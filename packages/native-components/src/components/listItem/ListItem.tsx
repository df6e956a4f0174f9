import type { ReactNode } from "react";
import { type StyleProp, type TextStyle, View } from "react-native";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { getThemeColor } from "../../utilities/theme";
import { Icon, type IconName, type IconProps } from "../icon";
import { Text } from "../text";
import { OptionalTouchable } from "../touchable";
import { stylesheets } from "./ListItem.styles";

export const SIZES = { compact: "COMPACT", standard: "STANDARD" } as const;

type ListItemProps = {
  primaryText?: string | null;
  /** Text right after `primaryText`. It is never cut off, even if `primaryText` is. */
  primaryTextEnd?: string | null;
  /** Whether the row has a second line, even if `secondaryText` is empty. */
  hasSecondaryText?: boolean | null;
  secondaryText?: string | null;
  secondaryTextStyle?: StyleProp<TextStyle>;
  /** Shown below the other text. */
  children?: ReactNode;
  leftIcon?: IconName | null;
  leftIconProps?: Partial<IconProps>;
  avatar?: ReactNode;
  /** Small text on the right, such as a time. */
  metaText?: string | null;
  value?: number | string | null;
  rightIcon?: IconName | null;
  rightIconProps?: Partial<IconProps>;
  iconButton?: ReactNode;
  /** If given, the row is a checkbox with this state. */
  isChecked?: boolean;
  onPress?: (() => void) | null;
  size?: (typeof SIZES)[keyof typeof SIZES] | null;
  /** Lets the row grow with its content. Don't use it in lists that calculate their layout from `HEIGHT`. */
  allowOverflow?: boolean | null;
};

export const ListItem = ({
  allowOverflow,
  avatar,
  children,
  hasSecondaryText,
  iconButton,
  isChecked,
  leftIcon,
  leftIconProps,
  metaText,
  onPress,
  primaryText,
  primaryTextEnd,
  rightIcon,
  rightIconProps,
  secondaryText,
  secondaryTextStyle,
  size,
  value,
}: ListItemProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  const isCompact = size === SIZES.compact;
  return (
    <View
      style={themed([
        "container",
        isCompact && "containerCompact",
        !allowOverflow && "containerClipped",
        !allowOverflow && isCompact && "containerCompactClipped",
      ])}
    >
      <OptionalTouchable
        accessibilityRole={isChecked === undefined ? undefined : "checkbox"}
        aria-checked={isChecked}
        onPress={onPress}
        style={[stylesheets.main.body, iconButton != null && stylesheets.main.bodyBesideButton]}
      >
        {leftIcon && <Icon name={leftIcon} {...leftIconProps} />}
        {avatar && <View style={stylesheets.main.avatar}>{avatar}</View>}
        <View style={stylesheets.main.content}>
          <View style={stylesheets.main.primaryLine}>
            <Text numberOfLines={1} size="body1" style={stylesheets.main.primaryText}>
              {primaryText}
            </Text>
            {primaryTextEnd != null && (
              <Text size="body1" style={stylesheets.main.primaryTextEnd}>
                {primaryTextEnd}
              </Text>
            )}
          </View>
          {hasSecondaryText && (
            <Text
              numberOfLines={allowOverflow ? undefined : 1}
              size="footnote"
              style={themed("secondaryText", secondaryTextStyle)}
            >
              {secondaryText}
            </Text>
          )}
          {children}
        </View>
        {metaText != null && (
          <Text size="finePrint" style={themed("metaText")}>
            {metaText}
          </Text>
        )}
        {value != null && <Text size="body2">{value}</Text>}
        {rightIcon && (
          <Icon
            color={getThemeColor({ key: "components.listItem.rightIcon", theme })}
            name={rightIcon}
            {...rightIconProps}
          />
        )}
      </OptionalTouchable>
      {/* The button must stay outside of the row's touchable area. Screen readers can't find a button within
          another button. */}
      {iconButton != null && <View style={stylesheets.main.iconButton}>{iconButton}</View>}
    </View>
  );
};
