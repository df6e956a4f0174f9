import type { ScreenProps } from "../../routes";
import { Register } from "./register";
import { SendVerificationCode } from "./sendVerificationCode";
import { VerifyCode } from "./verifyCode";

/** Makes a new member's account. The steps are parameters, so that going back leaves the whole sign-up. */
export const Signup = (props: ScreenProps<"Signup">) => {
  switch (props.route.params?.mode) {
    case "VERIFY_CODE":
      return <VerifyCode {...props} />;
    case "REGISTER":
      return <Register {...props} />;
    default:
      return <SendVerificationCode {...props} />;
  }
};
