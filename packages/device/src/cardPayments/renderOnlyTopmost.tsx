import { type ComponentType, useEffect, useEffectEvent, useState } from "react";
import { View } from "react-native";
import { HEIGHT } from "./sizes";
import type { CardFieldProps } from "./types";

type Field = { setIsRendered: (isRendered: boolean) => void };

/** Milliseconds after which a phone has certainly removed an unmounted native field. */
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
 * Wraps a card field so that only the topmost one in the app is rendered. The card library on phones only supports a single field
 * in the whole app, and loses it when any other field closes. So a field is unmounted while another one covers it, and comes back
 * empty afterwards.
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
