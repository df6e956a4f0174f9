import { skipToken, useQuery } from "@apollo/client/react";
import { useIsOpen } from "@quorvale/hooks";
import { useDispatch, useSelector } from "react-redux";
import { graphql } from "../../graphql";
import { useAccessFlags } from "../../hooks/useAccessFlags";
import { type RootState, reduxStore } from "../../reduxStore";
import type { ScreenProps } from "../../routes";
import { PaymentCardModal } from "./paymentCardModal";
import { Settings } from "./Settings";

export const userQuery = graphql(`
  query Settings_userQuery($input: UserInput!) {
    user(input: $input) {
      id
      firstname
      lastname
      hasBillingAccount
      instructor { id isApproved isReadyForReview }
      isEmployee
      photo
      subscription { id hasVenueAccess plan }
    }
  }
`);

export const SettingsDataLayer = ({ navigation, version }: ScreenProps<"Settings">) => {
  const dispatch = useDispatch();
  const authorizedUserId = useSelector(({ user }: RootState) => user.authorizedUserId);
  const { accessFlags } = useAccessFlags();
  const [isCardModalOpen, cardModal] = useIsOpen(false);
  const { data } = useQuery(
    userQuery,
    authorizedUserId == null
      ? skipToken
      : { fetchPolicy: "cache-first", variables: { input: { id: authorizedUserId } } },
  );
  return (
    <>
      <Settings
        accessFlags={accessFlags}
        authorizedUserId={authorizedUserId}
        navigation={navigation}
        openCardModal={cardModal.setOpen}
        switchToInstructorMode={() => dispatch(reduxStore.user.actions.switchToInstructorMode())}
        user={data?.user}
        version={version}
      />
      <PaymentCardModal isOpen={isCardModalOpen} onClose={cardModal.setClosed} />
    </>
  );
};
