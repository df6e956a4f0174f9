import { Fragment, type ReactNode, startTransition, useEffect, useState } from "react";
import { ScrollView } from "react-native";
import { countShown, type Part } from "./Sequence.utils";
import { Slot } from "./Slot";

type SequenceProps = {
  /** Stands after the last part. */
  footer: ReactNode;
  parts: readonly Part[];
};

/** How many parts load ahead of the last one that shows. */
const AHEAD = 3;

/**
 * Parts below one another that each load something of their own. A few load at a time, and they appear from the top down,
 * whatever answers first, so that nothing on screen ever moves.
 */
export const Sequence = ({ footer, parts }: SequenceProps) => {
  const [settledKeys, setSettledKeys] = useState<ReadonlySet<string>>(new Set());
  // The first part comes with the first drawing, the others after it.
  const [ahead, setAhead] = useState(1);
  useEffect(() => startTransition(() => setAhead(AHEAD)), []);
  // New parts are drawn bit by bit, in between the frames of someone's scrolling.
  const onSettle = (key: string) =>
    startTransition(() => setSettledKeys((keys) => (keys.has(key) ? keys : new Set([...keys, key]))));

  const shown = countShown(parts, settledKeys);
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      removeClippedSubviews
      showsVerticalScrollIndicator={false}
    >
      {parts.map(
        ({ element, key }, index) =>
          element !== undefined &&
          (index < shown + ahead || settledKeys.has(key)) && (
            <Slot isShown={index < shown} key={key} name={key} onSettle={onSettle}>
              {element}
            </Slot>
          ),
      )}
      {parts.slice(shown, shown + ahead).map(({ key, placeholder }) => (
        <Fragment key={key}>{placeholder}</Fragment>
      ))}
      {shown === parts.length && footer}
    </ScrollView>
  );
};
