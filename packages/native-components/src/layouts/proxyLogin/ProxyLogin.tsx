import type { ScreenProps } from "../../routes";
import { PickUserDataLayer } from "./PickUserDataLayer";
import { STEPS } from "./ProxyLogin.utils";
import { SendCodeDataLayer } from "./SendCodeDataLayer";
import { VerifyCodeDataLayer } from "./VerifyCodeDataLayer";

/** Lets employees log in as a member. The server decides who is allowed to do this. */
export const ProxyLogin = (props: ScreenProps<"ProxyLogin">) => {
  switch (props.route.params?.step) {
    case STEPS.sendCode:
      return <SendCodeDataLayer {...props} />;
    case STEPS.verifyCode:
      return <VerifyCodeDataLayer {...props} />;
    default:
      return <PickUserDataLayer {...props} />;
  }
};
