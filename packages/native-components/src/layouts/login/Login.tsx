import type { ScreenProps } from "../../routes";
import { SendVerificationCodeDataLayer } from "./SendVerificationCodeDataLayer";
import { VerifyCodeDataLayer } from "./VerifyCodeDataLayer";

/**
 * Logs a member in by phone number. All steps share one screen, so that going back leaves the whole login.
 * The `mode` in the route parameters is the current step.
 */
export const Login = (props: ScreenProps<"NewLogin">) =>
  props.route.params?.mode === "VERIFY_CODE" ? (
    <VerifyCodeDataLayer {...props} />
  ) : (
    <SendVerificationCodeDataLayer {...props} />
  );
