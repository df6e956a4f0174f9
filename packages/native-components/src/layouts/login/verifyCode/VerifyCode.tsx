import type { Navigation } from "../../../utilities/navigation";
import { getCodeSubtitle, StepButton, StepScreen } from "../../signIn";
import { LoginField } from "../loginField";

type VerifyCodeProps = {
  isLoading: boolean;
  login: () => void;
  navigation: Navigation;
  phoneNumber: string;
  setVerificationCode: (verificationCode: string) => void;
  verificationCode: string;
};

export const VerifyCode = ({
  isLoading,
  login,
  navigation,
  phoneNumber,
  setVerificationCode,
  verificationCode,
}: VerifyCodeProps) => (
  <StepScreen
    navigation={navigation}
    subtitle={getCodeSubtitle(phoneNumber)}
    title="Complete phone verification"
  >
    <LoginField
      autoComplete="one-time-code"
      keyboardType="number-pad"
      label="VERIFICATION CODE"
      onChangeText={setVerificationCode}
      onSubmitEditing={login}
      value={verificationCode}
    />
    <StepButton disabled={isLoading} label="Submit" onPress={login} />
  </StepScreen>
);
