import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Icon, type IconName } from "../icon";
import { Text, type TextSize } from "../text";

const styles = StyleSheet.create({ label: { flexShrink: 1, marginHorizontal: 4, textAlign: "center" } });

type ButtonContentProps = {
  /** The label. */
  children?: ReactNode;
  color: string | undefined;
  icon?: IconName | null;
  iconSize?: number;
  isIconLast?: boolean;
  size: TextSize;
};

/**
 * A label and its icon in the same color. Where there is little space, the label wraps and the button grows
 * with it.
 */
export const ButtonContent = ({
  children,
  color,
  icon,
  iconSize,
  isIconLast = false,
  size,
}: ButtonContentProps) => {
  const iconElement = icon && <Icon color={color} height={iconSize} name={icon} width={iconSize} />;
  return (
    <>
      {!isIconLast && iconElement}
      {children != null && (
        <Text size={size} style={[styles.label, { color }]}>
          {children}
        </Text>
      )}
      {isIconLast && iconElement}
    </>
  );
};
