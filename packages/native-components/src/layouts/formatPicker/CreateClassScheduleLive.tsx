import { View } from "react-native";
import { Alert } from "../../components/alert";
import { ChoiceRow } from "../../components/choiceRow";
import { ScreenFrame } from "../../components/screenFrame";
import type { Navigation } from "../../utilities/navigation";
import { CLASS_FORMAT } from "../classForm";

type CreateClassScheduleLiveProps = {
  canAccessInPerson: boolean;
  format?: string | null;
  hasValidPayoutAccount: boolean;
  isAlertOpen: boolean;
  navigation: Navigation;
  onCloseAlert: () => void;
  onOpenAlert: () => void;
  onSelect: (format: string) => void;
};

/** Whether a class is held online or in person. People pay for the latter, so that it takes an account for payouts. */
export const CreateClassScheduleLive = ({
  canAccessInPerson,
  format,
  hasValidPayoutAccount,
  isAlertOpen,
  navigation,
  onCloseAlert,
  onOpenAlert,
  onSelect,
}: CreateClassScheduleLiveProps) => {
  const onPressInPerson = hasValidPayoutAccount ? () => onSelect(CLASS_FORMAT.inPerson) : onOpenAlert;
  return (
    <ScreenFrame backupRouteName="CreateClassSchedule" navigation={navigation}>
      <View aria-label="Format" role="radiogroup">
        <ChoiceRow
          isSelected={format === CLASS_FORMAT.liveStream}
          label="Online"
          onPress={() => onSelect(CLASS_FORMAT.liveStream)}
        />
        <ChoiceRow
          isDimmed={!canAccessInPerson || !hasValidPayoutAccount}
          isSelected={format === CLASS_FORMAT.inPerson}
          label="In-person"
          onPress={canAccessInPerson ? onPressInPerson : undefined}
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
};
