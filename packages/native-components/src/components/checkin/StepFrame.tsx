import type { ComponentProps } from "react";
import { CloseButton } from "../closeButton";
import { ScreenFrame } from "../screenFrame";

type StepFrameProps = Pick<
  ComponentProps<typeof ScreenFrame>,
  "children" | "onPressRight" | "right" | "rightIsDisabled" | "title"
> & {
  /** Whether a check-in is in flight. The modal can't be closed until the response arrives. */
  checkinIsLoading?: boolean;
  onClose: () => void;
};

/** The layout of the steps that have a close button. */
export const StepFrame = ({ checkinIsLoading = false, onClose, ...frame }: StepFrameProps) => (
  <ScreenFrame {...frame} left={<CloseButton disabled={checkinIsLoading} onPress={onClose} />} />
);
