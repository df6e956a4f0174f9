import { colors } from "@quorvale/colors";
import { KeyboardForm } from "@quorvale/device";
import { assets } from "@quorvale/native-components/src/assets";
import { Picture } from "@quorvale/native-components/src/components/picture";
import { Text } from "@quorvale/native-components/src/components/text";
import { Touchable } from "@quorvale/native-components/src/components/touchable";
import { bottomPadding } from "@quorvale/native-components/src/utilities/safeArea";
import type { ReactNode } from "react";
import { ActivityIndicator, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { styles } from "./Wizard.styles";

type WizardStepProps = {
  /** Called by the back button. The step has no back button without this function. */
  back?: () => void;
  children?: ReactNode;
  isBusy?: boolean;
  isNextDisabled?: boolean;
  /** Called by the "Next" button. Without this function, the step needs another way to the next step. */
  next?: () => void;
  /** Called by the "Skip" button. Only optional steps have this function. */
  skip?: () => void;
  title?: string;
};

/**
 * One page of a wizard, with its title and content, and buttons that lead to the previous and the next page.
 */
export const WizardStep = ({
  back,
  children,
  isBusy = false,
  isNextDisabled = false,
  next,
  skip,
  title,
}: WizardStepProps) => {
  const insets = useSafeAreaInsets();
  const isDisabled = isBusy || isNextDisabled;
  return (
    <KeyboardForm
      contentContainerStyle={[styles.content, { paddingBottom: bottomPadding({ insets }), paddingTop: 25 }]}
    >
      <View style={styles.topBar}>
        <View style={styles.spacer}>
          {back && (
            <Touchable aria-label="Back" hitSlop={2} onPress={back} style={styles.backButton}>
              <Picture color={colors.white[900]} height={14} source={assets.arrow} width={14} />
            </Touchable>
          )}
        </View>
        {skip && (
          <Touchable disabled={isBusy} hitSlop={10} onPress={skip}>
            <Text style={styles.buttonText}>Skip</Text>
          </Touchable>
        )}
        {next && (
          <Touchable
            aria-busy={isBusy}
            aria-label="Next"
            disabled={isDisabled}
            hitSlop={2}
            onPress={next}
            style={[styles.nextButton, isDisabled && styles.disabled]}
          >
            {isBusy ? (
              <ActivityIndicator accessibilityLabel="Loading" color={colors.white[900]} size="small" />
            ) : (
              <Text style={styles.buttonText}>Next</Text>
            )}
          </Touchable>
        )}
      </View>
      {title && (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      {children}
    </KeyboardForm>
  );
};
