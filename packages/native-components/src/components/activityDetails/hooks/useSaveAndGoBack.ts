import type { ErrorLike } from "@apollo/client";
import { useIsMounted } from "@quorvale/hooks";
import { useExclusiveAction } from "../../../hooks/useExclusiveAction";
import type { StepProps } from "../steps";
import { showSaveError } from "./showSaveError";

/** Leads back to the first step once the server has taken what was entered, or when the member gives it up. */
export const useSaveAndGoBack = <Values extends unknown[]>(
  setScreen: StepProps["setScreen"],
  save: (...values: Values) => Promise<ErrorLike | undefined>,
) => {
  const isMounted = useIsMounted();
  const goBack = () => {
    // Whoever has gone back before the answer may be writing on another step.
    if (isMounted.current) setScreen("LANDING");
  };
  return useExclusiveAction(async (...values: Values) => {
    const error = await save(...values);
    if (!error) return goBack();
    showSaveError(error, "Your change", [
      { onPress: goBack, text: "Go Back Without Saving" },
      { style: "cancel", text: "OK" },
    ]);
  });
};
