/** What the login and the sign-up have in common. */
export { SendVerificationCode } from "./SendVerificationCode";
export { StepButton } from "./StepButton";
export type { StepFieldProps } from "./StepField";
export { StepScreen } from "./StepScreen";
export { SwitchLink } from "./SwitchLink";
export { showSignInError } from "./showSignInError";
export { useSendCode } from "./useSendCode";
export { useSignIn } from "./useSignIn";
export { VerifyCode } from "./VerifyCode";
