import type { ComponentProps } from "react";
import { CloseButton } from "../closeButton";
import { ScreenFrame } from "../screenFrame";

type StepFrameProps = Pick<
  ComponentProps<typeof ScreenFrame>,
  "children" | "onPressRight" | "right" | "rightIsDisabled" | "title"
> & {
  /** While a visit is being spent, the window stays. */
  checkinIsLoading?: boolean;
  onClose: () => void;
};

/** What all steps share that can be left: the way out. */
export const StepFrame = ({ checkinIsLoading = false, onClose, ...frame }: StepFrameProps) => (
  <ScreenFrame {...frame} left={<CloseButton disabled={checkinIsLoading} onPress={onClose} />} />
);
