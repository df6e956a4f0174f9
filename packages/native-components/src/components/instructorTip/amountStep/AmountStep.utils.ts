import { alert } from "@quorvale/device";
import { parseDollars, sanitizeAmount } from "../../../utilities/prices";

/** In dollars. */
export const STANDARD_TIPS: readonly number[] = [3, 5, 10];
const MIN_TIP = 3;

export type AmountChoice = {
  /** In dollars. */
  amount: number | null;
  /** The text in the field for a custom amount. It is kept while a standard amount is selected. */
  custom: string;
  isCustom: boolean;
};

export const getInitialChoice = (amount: number | null): AmountChoice => {
  const isCustom = amount !== null && !STANDARD_TIPS.includes(amount);
  return { amount, custom: isCustom ? String(amount) : "", isCustom };
};

export const getCustomChoice = (text: string): AmountChoice => {
  const custom = sanitizeAmount(text);
  return { amount: parseDollars(custom), custom, isCustom: true };
};

/**
 * Formats the custom amount with two decimals when its field loses focus. Doesn't change `amount`, because
 * the member may have just selected a standard amount.
 */
export const formatCustomAmount = (choice: AmountChoice): AmountChoice => ({
  ...choice,
  custom: parseDollars(choice.custom).toFixed(2),
});

export const generateNext =
  ({ amount, onNext }: { amount: number | null; onNext: (amount: number) => void }) =>
  (): void => {
    if (amount === null || amount < MIN_TIP) {
      alert("Please adjust tip to meet the minimum $3.00 amount");
    } else {
      onNext(amount);
    }
  };
