import type { ComponentProps, ComponentType } from "react";
import type { Field } from "../../components/field";

export type StepFieldProps = Pick<
  ComponentProps<typeof Field>,
  | "autoComplete"
  | "autoFocus"
  | "blurOnSubmit"
  | "keyboardType"
  | "label"
  | "onChange"
  | "onSubmitEditing"
  | "placeholder"
  | "value"
>;

/** The component for text fields. The login passes `LoginField`, and the sign-up passes `Field`. */
export type StepField = ComponentType<StepFieldProps>;
