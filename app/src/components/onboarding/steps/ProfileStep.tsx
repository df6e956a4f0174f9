/*
 * Collects a name, an email address and an optional photo, and registers the user with the phone
 * number and code from the earlier answers. `send` passes the current fields to `register`, which
 * resolves to a function that either opens the next step or shows an error. After a failed
 * request, the form asks `LegacyApi` for an unconfirmed email address. If there is one, it
 * replaces the typed address and locks the field.
 */
import { colors } from "@quorvale/colors";
import { analyticsClient, type PhotoPickerOptions } from "@quorvale/device";
import { assets } from "@quorvale/native-components/src/assets";
import { Photo } from "@quorvale/native-components/src/components/photo";
import { Picture } from "@quorvale/native-components/src/components/picture";
import { Touchable } from "@quorvale/native-components/src/components/touchable";
import { pickAndUploadPhoto } from "@quorvale/native-components/src/utilities/device";
import { useRef, useState } from "react";
import { StyleSheet, type TextInputInstance, View } from "react-native";
import { LegacyApi } from "../../../legacyApi";
import { generateShowError, useActionWhileMounted, WizardField, WizardStep } from "../../wizard";
import type { StepProps } from "../Onboarding.utils";

const styles = StyleSheet.create({
  fields: { gap: 20, marginTop: 30 },
  fixed: { opacity: 0.5 },
  photo: {
    alignItems: "center",
    backgroundColor: "rgba(0, 0, 0, 0.25)",
    borderRadius: 30,
    height: 60,
    justifyContent: "center",
    width: 60,
  },
});

/**
 * The form keeps the photo as base64 text, so `includeBase64` is required. The cropped photo
 * measures 100 by 100, twice the size of the preview below.
 */
const PHOTO_OPTIONS: PhotoPickerOptions = {
  cropperCircleOverlay: true,
  cropping: true,
  height: 100,
  includeBase64: true,
  width: 100,
};

type Profile = { email: string; firstname: string; image: string | null; lastname: string };

type RegistrationOptions = Pick<StepProps, "answers" | "next"> & { onError: () => void };

/**
 * Reports failures through the returned function instead of rejecting. Nothing is shown and no
 * step is opened until the caller runs that function.
 */
const register = async (
  { email, firstname, image, lastname }: Profile,
  { answers: { code = "", phone = "" }, next, onError }: RegistrationOptions,
): Promise<() => void> => {
  // A name of spaces only counts as missing. The typed email address arrives already trimmed, so a
  // plain check is enough for it. The photo may be missing.
  if (!firstname.trim() || !lastname.trim() || !email)
    return generateShowError("Please enter all the fields");
  try {
    await LegacyApi.getInstance().register(email, firstname, lastname, phone, code, image);
    const traits = { email, firstName: firstname, lastName: lastname };
    analyticsClient.track("user_registered", traits);
    return () => next({ firstname });
  } catch (error) {
    // Both calls belong inside the returned function. Outside of it, the form's state would change
    // even if the caller dropped the result.
    return () => {
      onError();
      // `generateShowError` only creates the function, so it has to be called here as well.
      generateShowError(error instanceof Error ? error.message : "Please try again!")();
    };
  }
};

const getLockedEmail = () => LegacyApi.getInstance().getUnconfirmedEmail();

/**
 * Creates the account. If only the verification of the phone number fails, the user can try again. The email
 * address can't be changed any more then.
 */
export const ProfileStep = ({ answers, next }: StepProps) => {
  // React calls `getLockedEmail` for the first render, so an address that is already waiting for
  // confirmation is locked from the start.
  const [lockedEmail, setLockedEmail] = useState(getLockedEmail);
  const [typedEmail, setTypedEmail] = useState("");
  const [firstname, setFirstname] = useState("");
  const [lastname, setLastname] = useState("");
  // Base64 data without the `data:` prefix, which is added only for the preview. It stays null
  // until a photo is picked.
  const [image, setImage] = useState<string | null>(null);
  // The refs let the keyboard's submit key lead from the first name to the last name, then to the
  // email address, which sends the form.
  const lastnameField = useRef<TextInputInstance>(null);
  const emailField = useRef<TextInputInstance>(null);
  // React treats a function passed to a state setter as an updater and calls it, so this reads the
  // address anew after each failed request.
  const onError = () => setLockedEmail(getLockedEmail);
  const [send, isBusy] = useActionWhileMounted(() =>
    register(
      { email: lockedEmail ?? typedEmail.trim(), firstname, image, lastname },
      { answers, next, onError },
    ),
  );
  return (
    <WizardStep isBusy={isBusy} next={send} title="What’s your name and email?">
      <Touchable
        aria-label={image ? "Change photo" : "Add photo"}
        onPress={() =>
          pickAndUploadPhoto({
            imagePickerOptions: PHOTO_OPTIONS,
            // Only stores the photo in the state. It leaves the phone later, together with the
            // other fields in `register`.
            uploadPhoto: ({ input }) => setImage(input.photo),
          })
        }
        style={styles.photo}
      >
        {image ? (
          <Photo radius={25} size={50} uri={`data:image/jpeg;base64,${image}`} />
        ) : (
          <Picture color={colors.white[900]} height={25} source={assets.addImage} width={25} />
        )}
      </Touchable>
      <View style={styles.fields}>
        <WizardField
          autoComplete="given-name"
          blurOnSubmit={false}
          onChangeText={setFirstname}
          onSubmitEditing={() => lastnameField.current?.focus()}
          placeholder="First Name"
          value={firstname}
        />
        <WizardField
          autoComplete="family-name"
          blurOnSubmit={false}
          onChangeText={setLastname}
          onSubmitEditing={() => emailField.current?.focus()}
          placeholder="Last Name"
          setRef={lastnameField}
          value={lastname}
        />
        <WizardField
          autoCapitalize="none"
          autoComplete="email"
          editable={!lockedEmail}
          keyboardType="email-address"
          onChangeText={setTypedEmail}
          onSubmitEditing={send}
          placeholder="Email"
          setRef={emailField}
          style={lockedEmail ? styles.fixed : undefined}
          value={lockedEmail ?? typedEmail}
        />
      </View>
    </WizardStep>
  );
};
