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

/** The one field of a step. The login and the sign-up have looks of their own for it. */
export type StepField = ComponentType<StepFieldProps>;
