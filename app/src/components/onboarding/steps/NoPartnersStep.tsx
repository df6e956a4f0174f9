import { settings } from "@quorvale/device";
import { Text } from "@quorvale/native-components/src/components/text";
import { Touchable } from "@quorvale/native-components/src/components/touchable";
import { generateOpenURL } from "@quorvale/native-components/src/utilities/device";
import { styles, WizardStep } from "../../wizard";
import type { StepProps } from "../Onboarding.utils";

/** Shown if there are no partner venues near the user's home. */
export const NoPartnersStep = ({ back, next }: StepProps) => (
  <WizardStep
    back={back}
    next={next}
    title="It looks like we don't have any partner locations in your area yet, but you can still use Quorvale to play with friends. We'll let you know when we are available near you!"
  >
    <Touchable hitSlop={12} onPress={generateOpenURL({ url: `${settings.WEB_SITE_URL}/cities` })}>
      <Text style={styles.link}>View Cities Where Pro is Available</Text>
    </Touchable>
  </WizardStep>
);
