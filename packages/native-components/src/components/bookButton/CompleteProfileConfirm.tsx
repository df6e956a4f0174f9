import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { Confirm } from "../confirm";

type CompleteProfileConfirmProps = { isOpen: boolean; navigation: Navigation; onClose: () => void };

/** Asks members to add their full name and a photo after a booking, so that others see who is coming. */
export const CompleteProfileConfirm = ({ isOpen, navigation, onClose }: CompleteProfileConfirmProps) => {
  const goToProfile = generateGoToRoute({ navigation, routeName: "EditUserProfile" });
  return (
    <Confirm
      cancelText="Not now"
      confirmText="I’ll do it!"
      messageText="Get to know the community better by completing your profile."
      onCancel={onClose}
      onCloseConfirm={onClose}
      onConfirm={() => {
        onClose();
        goToProfile();
      }}
      titleText="Complete your profile"
      visible={isOpen}
    />
  );
};
