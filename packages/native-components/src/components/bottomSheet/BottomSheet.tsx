import { Fragment, type ReactNode, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { Backdrop } from "../modalBase";
import { styles, stylesheets } from "./BottomSheet.styles";
import { SlidingModal } from "./SlidingModal";

type BottomSheetProps = {
  /** The sheet's content. Each opening remounts it, so a choice that the user didn't apply is lost. */
  children: ReactNode;
  isVisible: boolean;
  /** Called when the user presses outside the sheet or uses the phone's back button. */
  onHide: () => void;
  style?: StyleProp<ViewStyle>;
  title: string;
};

/** A sheet that slides in from the bottom. The screen stays visible behind it. */
export const BottomSheet = ({ children, isVisible, onHide, style, title }: BottomSheetProps) => {
  const themed = useThemeStyles(stylesheets);
  // `number` is the key of the children. It changes with each opening, so that they are remounted. Closing
  // isn't enough, because the sheet can be reopened while it still slides out.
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
