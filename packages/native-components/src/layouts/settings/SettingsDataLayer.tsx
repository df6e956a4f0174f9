/*
 * Gathers the access flags, the member query and the stored user, and hands them to `Settings` as
 * plain props. The card modal is rendered beside the screen and shares one open state with it:
 * `openCardModal` sets it and the modal's `onClose` clears it.
 */
import { useIsOpen } from "@quorvale/hooks";
import { useDispatch, useSelector } from "react-redux";
import { useAuthorizedUserId, useMemberQuery } from "../../hooks/member";
import { useAccessFlags } from "../../hooks/useAccessFlags";
import { useLoginGate } from "../../hooks/useLoginGate";
import { type RootState, reduxStore } from "../../reduxStore";
import type { ScreenProps } from "../../routes";
import { generateGoToRoute } from "../../utilities/navigation";
import { PaymentCardModal } from "./PaymentCardModal";
import { Settings } from "./Settings";
import { userQuery } from "./Settings.operations";

export const SettingsDataLayer = ({ navigation, version }: ScreenProps<"Settings">) => {
  const dispatch = useDispatch();
  const authorizedUserId = useAuthorizedUserId();
  const requireLogin = useLoginGate();
  const { accessFlags, isLoading: areFlagsLoading } = useAccessFlags();
  const [isCardModalOpen, cardModal] = useIsOpen(false);
  const { data, loading } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
  const storedUser = useSelector(({ user }: RootState) => user.user);
  // Building this function doesn't navigate yet. It is handed to `requireLogin` at the press,
  // because a guest has no user ID to open a profile with.
  const openProfile = generateGoToRoute({
    navigation,
    params: { userId: authorizedUserId },
    routeName: "UserProfile",
  });
  // The query counts as loading only while it has no data, so a later fetch doesn't bring the
  // loading state back over rows that are already shown.
  return (
    <>
      <Settings
        accessFlags={accessFlags}
        areFlagsLoading={areFlagsLoading}
        isGuest={authorizedUserId == null}
        isLoading={areFlagsLoading || (loading && !data)}
        navigation={navigation}
        openCardModal={cardModal.setOpen}
        openProfile={() => requireLogin(openProfile)}
        storedUser={storedUser}
        switchToInstructorMode={() => dispatch(reduxStore.user.actions.switchToInstructorMode())}
        user={data?.user}
        version={version}
      />
      <PaymentCardModal isOpen={isCardModalOpen} onClose={cardModal.setClosed} />
    </>
  );
};
