import { type ComponentType, useEffect, useEffectEvent, useState } from "react";
import { View } from "react-native";
import { HEIGHT } from "./sizes";
import type { CardFieldProps } from "./types";

type Field = { setIsDrawn: (isDrawn: boolean) => void };

/** Milliseconds in which a phone has surely removed a field that is no longer drawn. */
const TIME_TO_REMOVE = 300;

/** The fields of all open pages and windows, the one on top last. */
const fields: Field[] = [];
let drawn: Field | undefined;
let removal: Promise<void> = Promise.resolve();

const renderTopmost = (): void => {
  if (drawn) return;
  drawn = fields.at(-1);
  drawn?.setIsDrawn(true);
};

const updateRenderedField = (): void => {
  if (drawn && drawn !== fields.at(-1)) {
    if (fields.includes(drawn)) drawn.setIsDrawn(false);
    drawn = undefined;
    removal = new Promise((resolve) => setTimeout(resolve, TIME_TO_REMOVE));
  }
  void removal.then(renderTopmost);
};

/**
 * The phones' card library knows one field for the whole app, and loses it when any other closes. So there is only one: a
 * field gives way to another one on top of it, and comes back empty when that one is gone.
 */
export const renderOnlyTopmost = (Field: ComponentType<CardFieldProps>) => (props: CardFieldProps) => {
  const [isDrawn, setIsDrawn] = useState(false);
  const change = useEffectEvent((isNowDrawn: boolean) => {
    setIsDrawn(isNowDrawn);
    if (!isNowDrawn) props.onChange?.({ isEmpty: true, valid: false });
  });
  useEffect(() => {
    const field: Field = { setIsDrawn: (isNowDrawn) => change(isNowDrawn) };
    fields.push(field);
    updateRenderedField();
    return () => {
      fields.splice(fields.indexOf(field), 1);
      updateRenderedField();
    };
  }, []);
  return isDrawn ? <Field {...props} /> : <View style={[{ height: HEIGHT }, props.style]} />;
};
