import { type ReactNode, startTransition, useEffect, useState } from "react";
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
  const [passedKeys, setPassedKeys] = useState<ReadonlySet<string>>(new Set());
  // The first part comes with the first drawing, the others after it.
  const [ahead, setAhead] = useState(1);
  useEffect(() => startTransition(() => setAhead(AHEAD)), []);
  // New parts are drawn bit by bit, in between the frames of someone's scrolling.
  const onPass = (key: string) =>
    startTransition(() => setPassedKeys((keys) => (keys.has(key) ? keys : new Set([...keys, key]))));

  const shown = countShown(parts, passedKeys);
  // Below a part that may not belong here nothing has its place yet.
  const firstUnsure = parts.findIndex(({ element }) => element === undefined);
  const placed = firstUnsure < 0 ? parts.length : firstUnsure + 1;
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      removeClippedSubviews
      showsVerticalScrollIndicator={false}
    >
      {parts.map(
        ({ element, key, placeholder }, index) =>
          (index < shown + ahead || passedKeys.has(key)) && (
            <Slot
              hasTurn={index < shown}
              key={key}
              name={key}
              onPass={onPass}
              placeholder={index < placed && placeholder}
            >
              {element}
            </Slot>
          ),
      )}
      {shown === parts.length && footer}
    </ScrollView>
  );
};
