import { type ComponentProps, useState } from "react";
import { TextButton } from "../textButton";
import { Field } from ".";

const Typed = ({ value, ...props }: ComponentProps<typeof Field>) => {
  const [text, setText] = useState(value);
  return <Field {...props} onChange={setText} value={text} />;
};

export const states = {
  empty: <Typed label="First name" />,
  filled: <Typed label="First name" value="Anna" />,
  "with a placeholder and a button": (
    <Typed
      keyboardType="number-pad"
      label="Verification code"
      placeholder="12345"
      textButton={<TextButton onPress={() => {}}>Resend</TextButton>}
    />
  ),
  "with an error": <Typed error="This address is taken" label="E-mail" value="anna@quorvale.test" />,
  "several lines": (
    <Typed
      label="Directions"
      multiline
      numberOfLines={4}
      value={"Left of the pier,\nbehind the boat house."}
    />
  ),
  "long texts": (
    <Typed
      error="This is a long explanation of what is wrong with the text that was typed above it"
      label="A label that is much too long for the width of a phone's screen"
      value="A text that is much too long for the width of a phone's screen, too"
    />
  ),
};
