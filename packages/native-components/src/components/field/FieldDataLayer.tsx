import { useIsOpen } from "@quorvale/hooks";
import { useEffect, useState } from "react";
import { Animated } from "react-native";
import { Field, type FieldProps } from "./Field";
import { generateAnimation, getLabelTop } from "./Field.utils";

export const FieldDataLayer = (props: FieldProps) => {
  const [isFocused, { setClosed, setOpen }] = useIsOpen(props.autoFocus ?? false);
  const isLabelUp = isFocused || !!props.value || !!props.placeholder;
  const [labelTopAnimation] = useState(() => new Animated.Value(getLabelTop(isLabelUp)));
  useEffect(generateAnimation({ isLabelUp, labelTopAnimation }), [isLabelUp]);
  return (
    <Field
      {...props}
      isFocused={isFocused}
      isLabelUp={isLabelUp}
      labelTopAnimation={labelTopAnimation}
      onBlur={setClosed}
      onFocus={setOpen}
    />
  );
};
