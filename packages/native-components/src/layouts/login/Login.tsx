import type { ScreenProps } from "../../routes";
import { SendVerificationCode } from "./sendVerificationCode";
import { VerifyCode } from "./verifyCode";

/** Signs a member in by phone number. The steps are parameters, so that going back leaves the whole login. */
export const Login = (props: ScreenProps<"NewLogin">) =>
  props.route.params?.mode === "VERIFY_CODE" ? (
    <VerifyCode {...props} />
  ) : (
    <SendVerificationCode {...props} />
  );
