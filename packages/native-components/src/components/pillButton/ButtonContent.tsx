import type { ReactNode } from "react";
import { Icon, type IconName } from "../icon";
import { Text, type TextSize } from "../text";

type ButtonContentProps = {
  /** The label. */
  children?: ReactNode;
  color: string | undefined;
  /** The height of the button, whose middle the label keeps. */
  height: number;
  icon?: IconName | null;
  iconSize?: number;
  isIconLast?: boolean;
  size: TextSize;
};

/** A label of one line and its icon, both in one colour. */
export const ButtonContent = ({
  children,
  color,
  height,
  icon,
  iconSize,
  isIconLast = false,
  size,
}: ButtonContentProps) => {
  const drawnIcon = icon && <Icon color={color} height={iconSize} name={icon} width={iconSize} />;
  return (
    <>
      {!isIconLast && drawnIcon}
      {children != null && (
        <Text
          numberOfLines={1}
          size={size}
          style={{ color, flexShrink: 1, lineHeight: height, marginHorizontal: 4 }}
        >
          {children}
        </Text>
      )}
      {isIconLast && drawnIcon}
    </>
  );
};
