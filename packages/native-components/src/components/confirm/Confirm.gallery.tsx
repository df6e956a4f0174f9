/*
 * Shows the confirmation dialog in two layouts, each behind a button that opens it. `Opener` holds
 * the open state, because the dialog doesn't close itself.
 */
import { useIsOpen } from "@quorvale/hooks";
import type { ComponentProps } from "react";
import { ContainedButton } from "../containedButton";
import { Text } from "../text";
import { Confirm } from ".";

/**
 * The handlers and `visible` follow the spread props, so a sample can't override them.
 */
const Opener = (props: ComponentProps<typeof Confirm>) => {
  const [isOpen, { setClosed, setOpen }] = useIsOpen(false);
  return (
    <>
      <ContainedButton onPress={setOpen} size="CONDENSED">
        Open
      </ContainedButton>
      <Confirm
        {...props}
        onCancel={setClosed}
        onCloseConfirm={setClosed}
        onConfirm={setClosed}
        visible={isOpen}
      />
    </>
  );
};

/**
 * The first sample sets no `buttonDirection` and gets a column. The second sets no `confirmText`,
 * so its button says "Yes".
 */
export const states = {
  "buttons in a column": (
    <Opener
      cancelText="Cancel"
      confirmText="Confirm"
      messageText="Your new price will be $12.50 a month."
      titleText="Are you sure?"
    />
  ),
  "buttons in a row, with more to read": (
    <Opener
      buttonDirection={Confirm.BUTTON_DIRECTIONS.row}
      cancelText="Keep my place in it"
      messageText="Deleting this class will also remove any events with this class from your schedule."
      titleText="Are you sure?"
    >
      <Text size="footnote">You get your money back until 12 hours before.</Text>
    </Opener>
  ),
};
