/** Components and functions that both the login and the sign-up use. */

export { LoginOrSignupLink } from "./LoginOrSignupLink";
export { SendVerificationCode } from "./SendVerificationCode";
export { StepButton } from "./StepButton";
export type { StepFieldProps } from "./StepField";
export { StepScreen } from "./StepScreen";
export { showSignInError } from "./showSignInError";
export { useSendVerificationCode } from "./useSendVerificationCode";
export { useSignIn } from "./useSignIn";
export { VerifyCode } from "./VerifyCode";
