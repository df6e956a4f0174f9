/** What the login and the sign-up have in common. */
export { getCodeSubtitle } from "./getCodeSubtitle";
export { StepButton } from "./StepButton";
export { StepScreen } from "./StepScreen";
export { SwitchLink } from "./SwitchLink";
export { showFailure } from "./showFailure";
export { useFinishSignIn } from "./useFinishSignIn";
export { useSendCode } from "./useSendCode";
