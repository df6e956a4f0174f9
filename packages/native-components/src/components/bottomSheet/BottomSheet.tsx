import { Fragment, type ReactNode, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { Backdrop } from "../modalBase";
import { styles, stylesheets } from "./BottomSheet.styles";
import { SlidingModal } from "./SlidingModal";

type BottomSheetProps = {
  /** Mounted anew at each opening, so that a choice that wasn't applied is gone. */
  children: ReactNode;
  isVisible: boolean;
  /** Called by a press beside the sheet and by the phone's back button, too. */
  onHide: () => void;
  style?: StyleProp<ViewStyle>;
  title: string;
};

/** Slides in from the bottom, over a screen that stays in sight behind it. */
export const BottomSheet = ({ children, isVisible, onHide, style, title }: BottomSheetProps) => {
  const themed = useThemeStyles(stylesheets);
  // What slides away is still there, and may be called back before it is gone.
  const [opening, setOpening] = useState({ isVisible, number: 0 });
  if (isVisible !== opening.isVisible) setOpening({ isVisible, number: opening.number + Number(isVisible) });
  return (
    <SlidingModal
      aria-label={title}
      backdrop={<Backdrop onPress={onHide} style={styles.dimming} />}
      isVisible={isVisible}
      onRequestClose={onHide}
      style={themed("sheet", style)}
    >
      <Fragment key={opening.number}>{children}</Fragment>
    </SlidingModal>
  );
};
