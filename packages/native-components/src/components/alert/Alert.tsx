import { Children, type ReactElement } from "react";
import { View } from "react-native";
import { Button } from "../button";
import { Dialog, type DialogModalProps, type DialogTexts } from "../dialog";
import { styles } from "./Alert.styles";
import { useSinglePress } from "./useSinglePress";

export type AlertProps = DialogModalProps &
  DialogTexts & {
    /** These replace the one button. */
    buttons?: readonly ReactElement[];
    buttonText?: string | null;
    onPressOK?: () => void;
    /** Called by a press beside the dialog. */
    onCloseAlert?: () => void;
  };

/** A dialog with something to read and one button, or with a choice of buttons. Its caller hides it. */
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
