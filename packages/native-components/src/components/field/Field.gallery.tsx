import { type ComponentProps, useState } from "react";
import { TextButton } from "../textButton";
import { Field } from ".";

const ControlledField = ({ value, ...props }: ComponentProps<typeof Field>) => {
  const [text, setText] = useState(value);
  return <Field {...props} onChange={setText} value={text} />;
};

export const states = {
  empty: <ControlledField label="First name" />,
  filled: <ControlledField label="First name" value="Anna" />,
  "with a placeholder and a button": (
    <ControlledField
      keyboardType="number-pad"
      label="Verification code"
      placeholder="12345"
      textButton={<TextButton onPress={() => {}}>Resend</TextButton>}
    />
  ),
  "with an error": (
    <ControlledField error="This address is taken" label="E-mail" value="anna@quorvale.test" />
  ),
  "several lines": (
    <ControlledField
      label="Directions"
      multiline
      numberOfLines={4}
      value={"Left of the pier,\nbehind the boat house."}
    />
  ),
  "long texts": (
    <ControlledField
      error="This is a long explanation of what is wrong with the text that was typed above it"
      label="A label that is much too long for the width of a phone's screen"
      value="A text that is much too long for the width of a phone's screen, too"
    />
  ),
};
