/*
 * Draws the last sign-up step, with fields for the names and the email and a button that sends
 * them. It holds no state: the values come in through the props, and changes go back out through
 * the setters. Submitting from the keyboard in any of the fields calls the same `register` as the
 * button, even if the other fields are still empty.
 */
import { settings } from "@quorvale/device";
import { StyleSheet, View } from "react-native";
import { Field } from "../../../components/field";
import { StepButton, StepScreen } from "../../signIn";
import { SIGNUP_TEXTS } from "../Signup.utils";

type RegisterProps = {
  email: string;
  firstname: string;
  /**
   * Disables only the button. The keyboard can still call `register` meanwhile, so the caller has
   * to cope with repeated calls.
   */
  isLoading: boolean;
  lastname: string;
  register: () => void;
  setEmail: (email: string) => void;
  setFirstname: (firstname: string) => void;
  setLastname: (lastname: string) => void;
};

/**
 * The fields set `blurOnSubmit` to false so that the keyboard stays open after a submit, and a
 * rejected value can be corrected at once.
 */
export const Register = ({
  email,
  firstname,
  isLoading,
  lastname,
  register,
  setEmail,
  setFirstname,
  setLastname,
}: RegisterProps) => (
  <StepScreen {...SIGNUP_TEXTS}>
    <View style={styles.fields}>
      <Field
        autoCapitalize="words"
        autoComplete="given-name"
        autoCorrect={false}
        autoFocus
        blurOnSubmit={false}
        label="FIRST NAME"
        onChange={setFirstname}
        onSubmitEditing={register}
        placeholder="Firstname"
        value={firstname}
      />
      <Field
        autoCapitalize="words"
        autoComplete="family-name"
        autoCorrect={false}
        blurOnSubmit={false}
        label="LAST NAME"
        onChange={setLastname}
        onSubmitEditing={register}
        placeholder="Lastname"
        value={lastname}
      />
      <Field
        autoCapitalize="none"
        autoComplete="email"
        autoCorrect={false}
        blurOnSubmit={false}
        keyboardType="email-address"
        label="EMAIL"
        onChange={setEmail}
        onSubmitEditing={register}
        placeholder={settings.EXAMPLE_EMAIL}
        value={email}
      />
    </View>
    <StepButton disabled={isLoading} label="Signup" onPress={register} />
  </StepScreen>
);

const styles = StyleSheet.create({ fields: { gap: 8 } });
