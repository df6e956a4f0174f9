import { useIsOpen } from "@quorvale/hooks";
import { use } from "react";
import { AlertContext, AlertProvider } from "../../context/alert";
import { ContainedButton } from "../containedButton";
import { Alert, type AlertProps } from ".";

const Opener = (props: AlertProps) => {
  const [isOpen, { setClosed, setOpen }] = useIsOpen(false);
  return (
    <>
      <ContainedButton onPress={setOpen} size="CONDENSED">
        Open
      </ContainedButton>
      <Alert {...props} onCloseAlert={setClosed} onPressOK={setClosed} visible={isOpen} />
    </>
  );
};

const AppAlertOpener = () => {
  const { onOpen } = use(AlertContext);
  return (
    <ContainedButton
      onPress={() => onOpen({ isOpen: true, messageText: "Something went wrong", titleText: "Oops!" })}
      size="CONDENSED"
    >
      Open
    </ContainedButton>
  );
};

export const states = {
  "the app's own": (
    <AlertProvider>
      <AppAlertOpener />
    </AlertProvider>
  ),
  "with a choice of buttons": (
    <Opener
      buttons={[
        <ContainedButton key="one" size="CONDENSED">
          Cancel This Event
        </ContainedButton>,
        <ContainedButton key="all" size="CONDENSED">
          Cancel This And All Future Events
        </ContainedButton>,
      ]}
      titleText="Select an option"
    />
  ),
  "with a very long text": (
    <Opener
      buttonText="I have read all of it, from the first word to the last"
      messageText={"The server had a lot to say about what happened to your class. ".repeat(30)}
      titleText="A title that needs more than one line"
    />
  ),
};
