import { type ComponentProps, useState } from "react";
import { useAfterAutocorrect } from "../../../hooks/useAfterAutocorrect";
import { AmountStep } from "./AmountStep";
import { formatCustomAmount, generateNext, getCustomChoice, getInitialChoice } from "./AmountStep.utils";

type AmountStepDataLayerProps = Pick<
  ComponentProps<typeof AmountStep>,
  | "className"
  | "hasFailed"
  | "instructor"
  | "message"
  | "setMessage"
  | "shouldAllowWideScreen"
  | "shouldHideHeader"
  | "urlSlug"
> & {
  /** The amount that the member chose earlier, if they have returned to this step. */
  amount: number | null;
  onNext: (amount: number) => void;
};

export const AmountStepDataLayer = ({ amount, onNext, ...props }: AmountStepDataLayerProps) => {
  const [choice, setChoice] = useState(() => getInitialChoice(amount));
  // Waits for the autocorrection of the last word. The next step removes the message field from the screen.
  const goToNextStep = useAfterAutocorrect(generateNext({ amount: choice.amount, onNext }));
  return (
    <AmountStep
      {...props}
      choice={choice}
      onBlurCustomAmount={() => setChoice(formatCustomAmount)}
      onNext={goToNextStep}
      setCustomAmount={(text) => setChoice(getCustomChoice(text))}
      setStandardAmount={(standard) => setChoice({ ...choice, amount: standard, isCustom: false })}
    />
  );
};
