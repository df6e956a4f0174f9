import type { ScreenProps } from "../../routes";
import { SendVerificationCodeDataLayer } from "./SendVerificationCodeDataLayer";
import { VerifyCodeDataLayer } from "./VerifyCodeDataLayer";

/**
 * Logs a member in by phone number. The current step is stored in a route parameter, instead of each step being a screen of its
 * own, so that going back leaves the whole login.
 */
export const Login = (props: ScreenProps<"NewLogin">) =>
  props.route.params?.mode === "VERIFY_CODE" ? (
    <VerifyCodeDataLayer {...props} />
  ) : (
    <SendVerificationCodeDataLayer {...props} />
  );
