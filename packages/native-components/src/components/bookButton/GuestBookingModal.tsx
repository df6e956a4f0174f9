import { useNavigation, useRoute } from "@react-navigation/native";
import { BookEventNoAuthContext } from "../../context/bookEventNoAuth";
import { useCloseUnlessPaying } from "../../context/paymentMethodSelection";
import { generateGoToRoute, generateReset, getReturnParams } from "../../utilities/navigation";
import { MultiStepModal } from "../multiStepModal";
import { BookEventConfirmation } from "./bookEventConfirmation";
import { BookEventNoAuth } from "./bookEventNoAuth";
import type { GuestSteps } from "./GuestBookingModal.types";

type GuestBookingModalProps = { classId: number; isOpen: boolean; onClose: () => void };

const screens = [
  { Component: BookEventNoAuth, name: "BookEventNoAuth" },
  { Component: BookEventConfirmation, name: "BookEventConfirmation" },
] as const;

/** The modal in which people without an account buy a spot in a class. */
export const GuestBookingModal = ({ classId, isOpen, onClose }: GuestBookingModalProps) => {
  const navigation = useNavigation();
  const route = useRoute();
  const close = useCloseUnlessPaying(onClose);
  const goToExplore = generateReset({ navigation, routeName: "Explore" });
  return (
    <BookEventNoAuthContext
      value={{
        classId,
        // Stay on the current screen if the guest has already opened another one.
        goToExplore: () => navigation.isFocused() && goToExplore(),
        goToLogin: generateGoToRoute({ navigation, params: getReturnParams(route), routeName: "NewLogin" }),
        onClose: close,
        screenNavigation: navigation,
      }}
    >
      <MultiStepModal<GuestSteps> onClose={close} screens={screens} title="Book Event" visible={isOpen} />
    </BookEventNoAuthContext>
  );
};
