/*
 * Shows a modal whose button raises an alert through `AlertContext`. Because the alert is opened
 * with `isInModal`, the modal renders it among its own children, and closing the modal closes the
 * alert too.
 */
import { useIsOpen } from "@quorvale/hooks";
import { use } from "react";
import { View } from "react-native";
import { AlertContext, AlertProvider } from "../../context/alert";
import { ContainedButton } from "../containedButton";
import { Modal } from ".";

const Opener = () => {
  const { onOpen } = use(AlertContext);
  const [isOpen, { setClosed, setOpen }] = useIsOpen(false);
  return (
    <>
      <ContainedButton onPress={setOpen} size="CONDENSED">
        Open
      </ContainedButton>
      <Modal aria-label="A window" onCloseModal={setClosed} visible={isOpen}>
        <View style={{ padding: 40 }}>
          <ContainedButton
            onPress={() => onOpen({ isInModal: true, isOpen: true, titleText: "An alert above the modal" })}
          >
            Raise an alert
          </ContainedButton>
        </View>
      </Modal>
    </>
  );
};

/**
 * The provider wraps `Opener` from outside, because `use` reads the nearest provider above the
 * calling component.
 */
export const states = {
  "with an alert": (
    <AlertProvider>
      <Opener />
    </AlertProvider>
  ),
};
