import type { ScreenProps } from "../../routes";
import { Register } from "./register";
import { SendVerificationCodeDataLayer } from "./SendVerificationCodeDataLayer";
import { VerifyCodeDataLayer } from "./VerifyCodeDataLayer";

/**
 * Creates an account for a new member. The current step is stored in a route parameter, instead of each step being a screen of
 * its own, so that going back leaves the whole sign-up.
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
