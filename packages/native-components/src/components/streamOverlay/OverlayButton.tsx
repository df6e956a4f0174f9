import type { ReactNode } from "react";
import { Picture, type PictureSource } from "../picture";
import { Touchable, type TouchableProps } from "../touchable";
import { styles } from "./StreamOverlay.styles";

const MIN_HEIGHT = 44;

type OverlayButtonProps = Pick<TouchableProps, "allowsRapidPresses" | "disabled" | "onPress" | "style"> & {
  /** Shown on top of the button's icon. */
  children?: ReactNode;
  isMirrored?: boolean;
  label: string;
  picture: PictureSource;
  size: number;
};

export const OverlayButton = ({
  children,
  allowsRapidPresses,
  disabled,
  isMirrored,
  label,
  onPress,
  picture,
  size,
  style,
}: OverlayButtonProps) => {
  const verticalSlop = Math.max((MIN_HEIGHT - size) / 2, 10);
  return (
    <Touchable
      aria-label={label}
      allowsRapidPresses={allowsRapidPresses}
      disabled={disabled}
      hitSlop={{ bottom: verticalSlop, left: 10, right: 10, top: verticalSlop }}
      onPress={onPress}
      style={[styles.button, disabled && styles.buttonDisabled, style]}
    >
      <Picture
        color="#FFFFFF"
        height={size}
        source={picture}
        style={isMirrored && styles.mirrored}
        width={size}
      />
      {children}
    </Touchable>
  );
};
