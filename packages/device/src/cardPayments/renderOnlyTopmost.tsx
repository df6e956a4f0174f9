import { type ComponentType, useEffect, useEffectEvent, useState } from "react";
import { View } from "react-native";
import { HEIGHT } from "./sizes";
import type { CardFieldProps } from "./types";

type Field = { setIsRendered: (isRendered: boolean) => void };

/** Milliseconds until a phone has certainly removed the native view of an unmounted card field. */
const REMOVAL_MS = 300;

/** The card fields of all open screens and modals, the topmost last. */
const fields: Field[] = [];
let renderedField: Field | undefined;
let removal: Promise<void> = Promise.resolve();

const renderTopmostField = (): void => {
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
  void removal.then(renderTopmostField);
};

/**
 * Wraps a card field so that only the topmost one in the app is rendered. The card library on phones doesn't
 * support two fields at the same time. So a field unmounts while another one covers it, and is empty when it
 * comes back.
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
