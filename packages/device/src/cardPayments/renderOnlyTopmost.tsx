import { type ComponentType, useEffect, useEffectEvent, useState } from "react";
import { View } from "react-native";
import { HEIGHT } from "./sizes";
import type { CardFieldProps } from "./types";

type Field = { setIsRendered: (isRendered: boolean) => void };

/** Milliseconds in which a phone has surely removed a field that is no longer drawn. */
const REMOVAL_MS = 300;

/** The fields of all open pages and windows, the one on top last. */
const fields: Field[] = [];
let renderedField: Field | undefined;
let removal: Promise<void> = Promise.resolve();

const renderTopmost = (): void => {
  if (renderedField) return;
  renderedField = fields.at(-1);
  renderedField?.setIsRendered(true);
};

const updateRenderedField = (): void => {
  if (renderedField && renderedField !== fields.at(-1)) {
    if (fields.includes(renderedField)) renderedField.setIsRendered(false);
    renderedField = undefined;
    removal = new Promise((resolve) => setTimeout(resolve, REMOVAL_MS));
  }
  void removal.then(renderTopmost);
};

/**
 * The phones' card library knows one field for the whole app, and loses it when any other closes. So there is only one: a
 * field gives way to another one on top of it, and comes back empty when that one is gone.
 */
export const renderOnlyTopmost =
  (FieldComponent: ComponentType<CardFieldProps>) => (props: CardFieldProps) => {
    const [isRendered, setIsRendered] = useState(false);
    const handleChange = useEffectEvent((shouldRender: boolean) => {
      setIsRendered(shouldRender);
      if (!shouldRender) props.onChange?.({ isEmpty: true, valid: false });
    });
    useEffect(() => {
      const field: Field = { setIsRendered: (shouldRender) => handleChange(shouldRender) };
      fields.push(field);
      updateRenderedField();
      return () => {
        fields.splice(fields.indexOf(field), 1);
        updateRenderedField();
      };
    }, []);
    return isRendered ? <FieldComponent {...props} /> : <View style={[{ height: HEIGHT }, props.style]} />;
  };
