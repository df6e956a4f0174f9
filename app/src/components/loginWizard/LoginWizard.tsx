import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import {
  generateBack,
  type Navigation,
  navigateAfterSignIn,
} from "@quorvale/native-components/src/utilities/navigation";
import { useState } from "react";
import { LegacyApi } from "../../legacyApi";
import { store } from "../../store";
import { CodeStep, generateShowError, PhoneStep, WizardScreen } from "../wizard";

const COLORS = ["#048FC7", "#41BB8D"];

const doNothing = () => {};

type LoginWizardProps = { navigation: Navigation & { isFocused: () => boolean } };

/**
 * Signs the user in and opens the next screen, even if the user has gone back to the previous step. Returns a
 * function that shows an error if the login has failed. `CodeStep` only calls this function while that step
 * is open.
 */
const login = async (
  code: string,
  { navigation, phone }: LoginWizardProps & { phone: string },
): Promise<() => void> => {
  try {
    await LegacyApi.getInstance().login(phone, code);
  } catch {
    return generateShowError("Something went wrong");
  }
  if (navigation.isFocused()) {
    navigateAfterSignIn({
      clearDeepLink: () => store.dispatch(reduxStore.user.actions.clearDeepLink()),
      deepLink: store.getState().user.deepLink,
      navigation,
    });
  }
  return doNothing;
};

/** The legacy login, with a phone number and a verification code. */
export const LoginWizard = ({ navigation }: LoginWizardProps) => {
  /** The phone number in the server's format. Undefined until the server has sent a verification code. */
  const [phone, setPhone] = useState<string>();
  return (
    <WizardScreen colors={COLORS} stepIndex={phone === undefined ? 0 : 1}>
      {phone === undefined ? (
        <PhoneStep
          back={generateBack({ backupRouteName: "Explore", navigation })}
          isLogin
          next={(answers) => setPhone(answers.phone)}
          readablePhrases={["Invalid phone number", "create an account"]}
          placeholder="(987) 654-3210"
          title="Welcome back to Quorvale! Enter your phone number to sign in."
        />
      ) : (
        <CodeStep
          back={() => setPhone(undefined)}
          verifyCode={(code) => login(code, { navigation, phone })}
        />
      )}
    </WizardScreen>
  );
};
