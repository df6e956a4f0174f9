import { useState } from "react";
import { graphql, useSendMutation } from "../../../graphql";
import { useOnePress } from "../../../hooks/useOnePress";
import type { ScreenProps } from "../../../routes";
import { showFailure, useFinishSignIn } from "../../signIn";
import { Register } from "./Register";

const registerUserMutation = graphql(`
  mutation Register_registerUser($input: RegisterUserInput!) {
    registerUser(input: $input) { accessToken user { id } }
  }
`);

const REFUSALS = [
  ["Invalid firstname provided", "Invalid firstname"],
  ["Invalid lastname provided", "Invalid lastname"],
  ["Invalid email provided", "Invalid email"],
  ["Invalid phoneNumber provided", "Invalid phone number"],
  ["Firstname is too long", "Firstname is too long"],
  ["Lastname is too long", "Lastname is too long"],
  ["Email already taken", "This email has already been taken"],
] as const;

export const RegisterDataLayer = ({ navigation, route }: ScreenProps<"Signup">) => {
  const { phoneNumber, verificationCode } = route.params ?? {};
  const [email, setEmail] = useState("");
  const [firstname, setFirstname] = useState("");
  const [lastname, setLastname] = useState("");
  const finish = useFinishSignIn({ navigation, route });
  const [registerUser] = useSendMutation(registerUserMutation, { needsCleanAnswer: true });
  const [register, isLoading] = useOnePress(async () => {
    const { error, record } = await registerUser({
      input: {
        email,
        firstname,
        lastname,
        phoneNumber: phoneNumber ?? "",
        verificationCode: verificationCode ?? "",
      },
    });
    if (record?.accessToken) finish({ token: record.accessToken, userId: record.user?.id });
    else showFailure({ error, navigation, refusals: REFUSALS });
  });
  return (
    <Register
      email={email}
      firstname={firstname}
      isLoading={isLoading}
      lastname={lastname}
      navigation={navigation}
      register={register}
      setEmail={setEmail}
      setFirstname={setFirstname}
      setLastname={setLastname}
    />
  );
};
