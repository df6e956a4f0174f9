import { View } from "react-native";
import { Alert } from "../../components/alert";
import { RadioRow } from "../../components/radioRow";
import { ScreenFrame } from "../../components/screenFrame";
import { ScreenTitle } from "../../context/screenTitle";
import { CLASS_FORMAT, type getClassFormRoute } from "../classForm";

type CreateClassScheduleLiveProps = {
  canAccessInPerson: boolean;
  /** The class form, which "Back" opens if there is no previous screen. */
  formRoute: ReturnType<typeof getClassFormRoute>;
  format?: string | null;
  hasValidPayoutAccount: boolean;
  isAlertOpen: boolean;
  onCloseAlert: () => void;
  onSelectInPerson: () => void;
  onSelectOnline: () => void;
};

/**
 * Lets the instructor choose whether a class is held online or in person. Members pay for in-person classes,
 * so these require a payout account.
 */
export const CreateClassScheduleLive = ({
  canAccessInPerson,
  formRoute,
  format,
  hasValidPayoutAccount,
  isAlertOpen,
  onCloseAlert,
  onSelectInPerson,
  onSelectOnline,
}: CreateClassScheduleLiveProps) => (
  <ScreenFrame backupParams={formRoute.params} backupRouteName={formRoute.routeName}>
    <ScreenTitle title="Format" />
    <View aria-label="Format" role="radiogroup">
      <RadioRow isSelected={format === CLASS_FORMAT.liveStream} label="Online" onPress={onSelectOnline} />
      <RadioRow
        isDimmed={!canAccessInPerson || !hasValidPayoutAccount}
        isSelected={format === CLASS_FORMAT.inPerson}
        label="In-person"
        onPress={canAccessInPerson ? onSelectInPerson : undefined}
      />
    </View>
    <Alert
      messageText="In order to create in-person classes, you’ll first need to setup your payout account on the settings page"
      onCloseAlert={onCloseAlert}
      onPressOK={onCloseAlert}
      titleText="Oops!"
      visible={isAlertOpen}
    />
  </ScreenFrame>
);
