import { getFullname } from "@quorvale/core";
import { KeyboardForm } from "@quorvale/device";
import type { ComponentProps } from "react";
import { View } from "react-native";
import { Button } from "../../components/button";
import { ContactImage } from "../../components/contactImage";
import { Field } from "../../components/field";
import { ScreenFrame } from "../../components/screenFrame";
import { Text } from "../../components/text";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import { useThemeStyles } from "../../hooks/useTheme";
import type { Member } from "./ProxyLogin.utils";
import { stylesheets } from "./ProxyLoginStep.styles";

type ProxyStepProps = Pick<
  ComponentProps<typeof Field>,
  "autoComplete" | "keyboardType" | "label" | "onChange" | "placeholder" | "value"
> & {
  buttonLabel: string;
  isDisabled: boolean;
  member?: Member | null;
  /** Returns to the previous step. Undefined in the first step, where "Back" leaves the screen. */
  onPressBack?: () => void;
  onSubmit: () => void;
  title: string;
};

const { main } = stylesheets;

export const ProxyLoginStep = ({
  buttonLabel,
  isDisabled,
  member,
  onPressBack,
  onSubmit,
  title,
  ...fieldProps
}: ProxyStepProps) => {
  const themed = useThemeStyles(stylesheets);
  const bottomInsetStyle = useBottomInsetStyle();
  return (
    <ScreenFrame
      backupRouteName="Settings"
      left={onPressBack && "Back"}
      onPressLeft={onPressBack}
      title={title}
    >
      <KeyboardForm contentContainerStyle={[main.content, bottomInsetStyle]}>
        {member && (
          <View style={themed("member")}>
            <ContactImage user={member} />
            <Text style={main.name}>{getFullname(member)}</Text>
          </View>
        )}
        <Field {...fieldProps} autoFocus blurOnSubmit={false} onSubmitEditing={onSubmit} />
        <Button
          color="pink"
          containerStyle={main.submit}
          disabled={isDisabled}
          isFullWidth
          onPress={onSubmit}
          size="large"
        >
          {buttonLabel}
        </Button>
      </KeyboardForm>
    </ScreenFrame>
  );
};
