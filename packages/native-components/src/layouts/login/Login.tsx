import type { ScreenProps } from "../../routes";
import { SendVerificationCodeDataLayer } from "./SendVerificationCodeDataLayer";
import { VerifyCodeDataLayer } from "./VerifyCodeDataLayer";

/**
 * Logs a member in by phone number. The steps are stored in a route parameter instead of separate screens, so that going back
 * leaves the whole login.
 */
export const Login = (props: ScreenProps<"NewLogin">) =>
  props.route.params?.mode === "VERIFY_CODE" ? (
    <VerifyCodeDataLayer {...props} />
  ) : (
    <SendVerificationCodeDataLayer {...props} />
  );
