import type { ErrorLike } from "@apollo/client";
import { useIsMounted } from "@quorvale/hooks";
import { useExclusiveAction } from "../../../hooks/useExclusiveAction";
import type { StepProps } from "../steps";
import { showSaveError } from "./showSaveError";

/**
 * Returns a function that saves the member's input and then shows the first step. If saving fails, the member
 * can go back without saving.
 */
export const useSaveAndGoBack = <Values extends unknown[]>(
  setScreen: StepProps["setScreen"],
  save: (...values: Values) => Promise<ErrorLike | undefined>,
) => {
  const isMounted = useIsMounted();
  const goBack = () => {
    // Don't change the step if the member has already left this one. They may be typing in another step.
    if (isMounted.current) setScreen("LANDING");
  };
  return useExclusiveAction(async (...values: Values) => {
    const error = await save(...values);
    if (!error) return goBack();
    showSaveError(error, undefined, [
      { onPress: goBack, text: "Go Back Without Saving" },
      { style: "cancel", text: "OK" },
    ]);
  });
};
