import type { ScreenProps } from "../../routes";
import { Register } from "./register";
import { SendVerificationCodeDataLayer } from "./SendVerificationCodeDataLayer";
import { VerifyCodeDataLayer } from "./VerifyCodeDataLayer";

/**
 * Creates an account for a new member. All steps share one screen, so that going back leaves the whole
 * sign-up. The `mode` in the route parameters is the current step.
 */
export const Signup = (props: ScreenProps<"Signup">) => {
  switch (props.route.params?.mode) {
    case "VERIFY_CODE":
      return <VerifyCodeDataLayer {...props} />;
    case "REGISTER":
      return <Register {...props} />;
    default:
      return <SendVerificationCodeDataLayer {...props} />;
  }
};
