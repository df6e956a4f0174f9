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

/** The input field of a step. The login and the sign-up each have their own design for it. */
export type StepField = ComponentType<StepFieldProps>;
