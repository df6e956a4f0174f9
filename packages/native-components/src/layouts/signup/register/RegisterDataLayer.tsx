/*
 * Creates the account from the typed names and email, plus the phone number and the code that the
 * earlier steps left in the route parameters. The promise of the mutation goes to `signIn`, which
 * signs the new user in and navigates away, or returns the error. The error then leads either to a
 * rejection text or, if the account turns out to exist already, to the login.
 */
import { alert } from "@quorvale/device";
import { useState } from "react";
import { graphql, isRejected, useSendMutation } from "../../../graphql";
import { useExclusiveAction } from "../../../hooks/useExclusiveAction";
import type { ScreenProps } from "../../../routes";
import { generateGoToRoute } from "../../../utilities/navigation";
import { emptyIfBlank } from "../../../utilities/texts";
import { showSignInError, useSignIn } from "../../signIn";
import { Register } from "./Register";

const registerUserMutation = graphql(`
  mutation Register_registerUser($input: RegisterUserInput!) {
    registerUser(input: $input) { accessToken user { id } }
  }
`);

/**
 * The entry for the verification code has a third text, which tells the user how to go on, because
 * that problem can't be corrected in this form.
 */
const REJECTION_TEXTS = [
  ["Invalid firstname provided", "Invalid firstname"],
  ["Invalid lastname provided", "Invalid lastname"],
  ["Invalid email provided", "Invalid email"],
  ["Invalid phoneNumber provided", "Invalid phone number"],
  ["Firstname is too long", "Firstname is too long"],
  ["Lastname is too long", "Lastname is too long"],
  ["Email already taken", "This email has already been taken"],
  ["Invalid verificationCode provided", "Your code has expired", "Please go back and sign up again."],
] as const;

export const RegisterDataLayer = ({ navigation, route }: ScreenProps<"Signup">) => {
  const { originalParams, originalRouteName, phoneNumber, verificationCode } = route.params ?? {};
  // The field keeps the text as typed, while the trimmed email is sent and compared. So a space
  // added between two attempts doesn't make it a different email.
  const [typedEmail, setEmail] = useState("");
  const email = typedEmail.trim();
  const [firstname, setFirstname] = useState("");
  const [lastname, setLastname] = useState("");
  // The email of the latest attempt with an unknown outcome. Suppose an attempt with email A gets
  // no answer, so A is stored. If the next attempt with A is rejected as already taken, the first
  // one must have worked, and the login is offered. If the user switches to B and B is taken, the
  // normal rejection text appears.
  const [unconfirmedEmail, setUnconfirmedEmail] = useState<string>();
  const signIn = useSignIn({ navigation, route });
  const openLogin = generateGoToRoute({
    navigation,
    params: { originalParams, originalRouteName },
    routeName: "NewLogin",
  });
  const [registerUser] = useSendMutation(registerUserMutation, { requiresCompleteData: true });
  const [register, isLoading] = useExclusiveAction(async () => {
    const input = {
      email,
      firstname: emptyIfBlank(firstname),
      lastname: emptyIfBlank(lastname),
      phoneNumber: phoneNumber ?? "",
      verificationCode: verificationCode ?? "",
    };
    const error = await signIn(registerUser({ input }));
    if (!error) return;
    // This doesn't affect the comparison below, which still uses the value from before this
    // attempt.
    if (!isRejected(error)) setUnconfirmedEmail(email);
    // Whether an earlier attempt has created the account, but its response was lost. The phone number had no
    // account when this form opened.
    const hasAccount =
      error.message.includes("User found") ||
      (error.message.includes("Email already taken") && email === unconfirmedEmail);
    if (!hasAccount) showSignInError({ error, navigation, rejectionTexts: REJECTION_TEXTS });
    else if (navigation.isFocused()) {
      // Pressing OK opens the login, so the alert is left out if the user has already moved to
      // another screen.
      alert("You already have an account", "Please log in with your phone number.", [
        { text: "OK", onPress: openLogin },
      ]);
    }
  });
  return (
    <Register
      email={typedEmail}
      firstname={firstname}
      isLoading={isLoading}
      lastname={lastname}
      register={register}
      setEmail={setEmail}
      setFirstname={setFirstname}
      setLastname={setLastname}
    />
  );
};
