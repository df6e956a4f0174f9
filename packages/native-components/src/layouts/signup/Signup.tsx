import type { ScreenProps } from "../../routes";
import { Register } from "./register";
import { SendVerificationCodeDataLayer } from "./SendVerificationCodeDataLayer";
import { VerifyCodeDataLayer } from "./VerifyCodeDataLayer";

/** Makes a new member's account. The steps are parameters, so that going back leaves the whole sign-up. */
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
