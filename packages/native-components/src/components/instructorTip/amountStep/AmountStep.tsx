import { getFullname } from "@quorvale/core";
import { KeyboardForm } from "@quorvale/device";
import { View } from "react-native";
import { useThemeStyles } from "../../../hooks/useTheme";
import { Button } from "../../button";
import { ContactImage } from "../../contactImage";
import { LoadingBox } from "../../loadingBox";
import { ScreenFrame } from "../../screenFrame";
import { Text } from "../../text";
import { TextInput } from "../../textInput";
import type { TippedInstructor } from "../InstructorTip.operations";
import { stylesheets } from "./AmountStep.styles";
import { type AmountChoice, STANDARD_TIPS } from "./AmountStep.utils";

type AmountStepProps = {
  choice: AmountChoice;
  /** The name of the class for which the tip is given, if there is one. */
  className?: string | null;
  /** Whether the instructor couldn't be loaded. */
  hasFailed: boolean;
  instructor?: TippedInstructor;
  message: string;
  onBlurCustomAmount: () => void;
  onNext: () => void;
  setCustomAmount: (text: string) => void;
  setMessage: (message: string) => void;
  setStandardAmount: (amount: number) => void;
  shouldAllowWideScreen: boolean;
  /** Whether to hide the back button. */
  shouldHideHeader: boolean;
  urlSlug?: string | null;
};

const { main: styles } = stylesheets;

export const AmountStep = ({
  choice: { amount, custom, isCustom },
  className,
  hasFailed,
  instructor,
  message,
  onBlurCustomAmount,
  onNext,
  setCustomAmount,
  setMessage,
  setStandardAmount,
  shouldAllowWideScreen,
  shouldHideHeader,
  urlSlug,
}: AmountStepProps) => {
  const themed = useThemeStyles(stylesheets);
  const getFieldStyle = (styleKey: "customField" | "message") => themed(["field", styleKey]);
  const nextButton = (
    <Button color="pink" onPress={onNext} size="medium">
      Next
    </Button>
  );
  return (
    <ScreenFrame
      backupParams={{ urlSlug }}
      backupRouteName="InstructorProfile"
      left={shouldHideHeader ? <View /> : undefined}
      right={!shouldAllowWideScreen && nextButton}
      title="Send Tip"
    >
      <KeyboardForm contentContainerStyle={styles.content}>
        {instructor || hasFailed ? (
          <View style={styles.row}>
            <ContactImage size="medium" user={instructor?.user} />
            <View style={styles.names}>
              <Text size="body1">{getFullname({ user: instructor?.user })}</Text>
              {className && (
                <Text size="footnote" style={styles.className}>
                  {className}
                </Text>
              )}
            </View>
          </View>
        ) : (
          <LoadingBox style={styles.loadingBox} />
        )}
        <View style={styles.row}>
          {STANDARD_TIPS.map((standard) => {
            const isChosen = !isCustom && amount === standard;
            return (
              <Button
                aria-selected={isChosen}
                color={isChosen ? "blue" : "transparent"}
                key={standard}
                onPress={() => setStandardAmount(standard)}
                size="medium"
              >
                {`$${standard.toFixed(2)}`}
              </Button>
            );
          })}
        </View>
        <View style={styles.row}>
          <Button
            aria-selected={isCustom}
            color={isCustom ? "blue" : "transparent"}
            onPress={() => setCustomAmount(custom)}
            size="medium"
          >
            Custom
          </Button>
          {isCustom && (
            <>
              <Text size="body1">$</Text>
              <TextInput
                aria-label="Custom amount"
                autoFocus
                inputMode="decimal"
                maxLength={10}
                onBlur={onBlurCustomAmount}
                onChangeText={setCustomAmount}
                selectTextOnFocus
                style={getFieldStyle("customField")}
                underlineColorAndroid="transparent"
                value={custom}
              />
            </>
          )}
        </View>
        {isCustom && <Text size="footnote">$3.00 minimum</Text>}
        <TextInput
          aria-label="Message"
          // If the field for a custom amount is shown, that field gets the focus instead.
          autoFocus={!isCustom}
          onChangeText={setMessage}
          placeholder="Message (optional)"
          style={getFieldStyle("message")}
          underlineColorAndroid="transparent"
          value={message}
        />
        {shouldAllowWideScreen && <View style={styles.next}>{nextButton}</View>}
      </KeyboardForm>
    </ScreenFrame>
  );
};
