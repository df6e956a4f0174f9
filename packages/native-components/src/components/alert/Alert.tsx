import { Children, type ReactElement } from "react";
import { View } from "react-native";
import { Button } from "../button";
import { Dialog, type DialogModalProps, type DialogTexts } from "../dialog";
import { styles } from "./Alert.styles";
import { useSinglePress } from "./useSinglePress";

export type AlertProps = DialogModalProps &
  DialogTexts & {
    /** Custom buttons, shown instead of the single default one. */
    buttons?: readonly ReactElement[];
    buttonText?: string | null;
    onPressOK?: () => void;
    /** Called when the user presses outside the dialog or uses the phone's back button. */
    onCloseAlert?: () => void;
  };

/**
 * A dialog with a message and one button, or with custom buttons. It doesn't close by itself, so the caller
 * has to hide it.
 */
export const Alert = ({ buttons = [], buttonText, onCloseAlert, onPressOK, ...props }: AlertProps) => {
  const once = useSinglePress(props);
  return (
    <Dialog onCloseModal={once(onCloseAlert)} spaceBelowMessage={22} {...props}>
      {buttons.length ? (
        Children.map(buttons, (button) => <View style={styles.slot}>{button}</View>)
      ) : (
        <Button color="pink" isFullWidth onPress={once(onPressOK)} size="large">
          {buttonText ?? "OK"}
        </Button>
      )}
    </Dialog>
  );
};
