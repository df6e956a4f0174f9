/*
 * Connects the booking button to the member's data, the mutations and the modals. A press runs
 * `onPress`, which lets `getPressAction` choose between booking directly, toggling the saved
 * state, and opening a modal, the login or the venue pass page. `runAction` handles both this
 * press and the removal confirmed in the cancel modal, and supplies their loading state. Outcomes
 * come back through shared callbacks: `onBooked` may ask for a complete profile, and `onRejected`
 * shows the error.
 */
import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import { useIsOpen } from "@quorvale/hooks";
import { useNavigation } from "@react-navigation/native";
import { use } from "react";
import { useSelector } from "react-redux";
import { AlertContext } from "../../context/alert";
import { PayDropInPriceContext } from "../../context/payDropInPrice";
import { useCloseUnlessPaying, usePaymentMethodSelection } from "../../context/paymentMethodSelection";
import { OutcomeUnknownError, SilentError, useSendMutation } from "../../graphql";
import { useAuthorizedUserId, useMemberQuery } from "../../hooks/member";
import { useAccessFlags } from "../../hooks/useAccessFlags";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { useLoginGate } from "../../hooks/useLoginGate";
import { useOptimisticValue } from "../../hooks/useOptimisticValue";
import type { RootState } from "../../reduxStore";
import { showErrorAlert } from "../../utilities/errors";
import { generateGoToRoute } from "../../utilities/navigation";
import { CARD_DECLINED_TEXT, isCardError } from "../../utilities/plans";
import { MultiStepModal } from "../multiStepModal";
import { BookButton, type BookButtonBaseProps } from "./BookButton";
import type { BookButtonClass } from "./BookButton.fragments";
import {
  addClassMutation,
  refetchAttendeesOptions,
  removeClassMutation,
  starClassMutation,
  unstarClassMutation,
  userQuery,
} from "./BookButton.operations";
import { generateOnRemove, generateOnSchedule, getPressAction } from "./BookButton.utils";
import { CompleteProfileConfirm } from "./CompleteProfileConfirm";
import { GuestBookingModal } from "./GuestBookingModal";
import { PayDropInFee } from "./payDropInFee";
import { UnbookConfirm } from "./UnbookConfirm";
import { useBookingVerification } from "./useBookingVerification";

/**
 * The class's fields arrive as separate props, and the component gathers them into `bookedClass`
 * with a rest pattern. A new prop for the button itself has to be destructured by name, or it ends
 * up in the class.
 */
type BookButtonProps = BookButtonClass & BookButtonBaseProps;

type DropInSteps = { PayDropInFee: undefined };

/**
 * Declared outside the component, so that the modal gets the same array on each render.
 */
const dropInScreens = [{ Component: PayDropInFee, name: "PayDropInFee" }] as const;

export const BookButtonDataLayer = ({
  containerStyle,
  isActionButton,
  shouldShowIcon,
  size,
  ...bookedClass
}: BookButtonProps) => {
  const { id, name } = bookedClass;
  const authorizedUserId = useAuthorizedUserId();
  const calendarId = useSelector(({ user }: RootState) => user.calendarId);
  const withVerification = useBookingVerification(id);
  const navigation = useNavigation();
  const requireLogin = useLoginGate();
  const { onOpen } = use(AlertContext);
  const [isDropInOpen, dropInModal] = useIsOpen(false);
  // This is for closing through the modal itself. The payment step gets the plain
  // `dropInModal.setClosed` through the context.
  const closeDropInModal = useCloseUnlessPaying(dropInModal.setClosed);
  const [isGuestBookingOpen, guestBooking] = useIsOpen(false);
  const [isProfileOpen, profileConfirm] = useIsOpen(false);
  const [isUnbookOpen, unbookConfirm] = useIsOpen(false);
  const { accessFlags, isLoading: areFlagsLoading, refetchAccessFlags } = useAccessFlags();
  // With `cache-first`, the button sends no request if the member's data is already in the cache.
  const { data, refetch } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
  const [addClassToSchedule] = useSendMutation(addClassMutation, refetchAttendeesOptions);
  const [removeClassFromSchedule] = useSendMutation(removeClassMutation, refetchAttendeesOptions);
  const [starClass] = useSendMutation(starClassMutation);
  const [unstarClass] = useSendMutation(unstarClassMutation);
  // Ignores presses while an action is pending, so that nobody books twice.
  const [runAction, isLoading] = useExclusiveAction((action: () => Promise<unknown>) => action());
  const { isPaying } = usePaymentMethodSelection();

  // Returns the member's data, and waits if it is still loading. If loading has failed, tries again.
  const loadUser = async () => data?.user ?? (await refetch()).data?.user;
  const showBookingError = (messageText = "Something went wrong") =>
    onOpen({ isOpen: true, messageText, titleText: "Oops!" });

  // Goes from specific errors to general ones. Unknown outcomes and silent errors are left to the
  // shared error alert. A full class is recognized by a part of the error message, so other
  // wording would send it to the last branch.
  const onRejected = (error: ErrorLike) => {
    if (error instanceof OutcomeUnknownError || error instanceof SilentError) showErrorAlert(error);
    else if (error.message.includes("class is already full")) {
      alert(
        "This class is full",
        "This class has reached its maximum capacity and is unavailable for booking",
      );
    } else {
      // `undefined` makes `showBookingError` use its default text, which null wouldn't do.
      showBookingError(isCardError(error) ? CARD_DECLINED_TEXT : undefined);
    }
  };
  // Runs after a booking and opens the profile prompt if the first name, last name or photo is
  // missing or empty. If no user is returned, nothing opens.
  const onBooked = async () => {
    const user = await loadUser();
    if (user && !(user.firstname && user.lastname && user.photo)) profileConfirm.setOpen();
  };
  // The default turns `undefined` from the hook into null, so that the value fits the class's
  // field again when it is merged in below.
  const [isStarred = null, setIsStarred] = useOptimisticValue({
    key: `Class:${id}.isStarred`,
    value: bookedClass.isStarred,
    // The wanted state picks the mutation, so a press on a saved class sends `unstarClass`.
    send: (shouldSave) => (shouldSave ? starClass : unstarClass)({ input: { classId: id } }),
    onSettled: (isSaved, error) => {
      // Failures are reported in both directions, but only saving has a success message.
      if (error) {
        showBookingError();
      } else if (isSaved) {
        const messageText = `${name ?? "Your class"} has been added to your Saved list. You can view the class anytime from the Saved tab.`;
        onOpen({ isOpen: true, messageText, titleText: "Success!" });
      }
    },
  });
  const toggleSaved = () => setIsStarred(!isStarred);
  const actions = {
    BOOK_AS_GUEST: guestBooking.setOpen,
    BUY_VENUE_PASS: generateGoToRoute({ navigation, routeName: "TesvaraVenuePass" }),
    PURCHASE: dropInModal.setOpen,
    SCHEDULE: generateOnSchedule({
      addClassToSchedule: withVerification(true, addClassToSchedule),
      bookedClass,
      calendarId,
      onBooked,
      onRejected,
    }),
    // The callback is empty, so signing in doesn't lead straight to a booking. The next press
    // chooses an action anew.
    SIGN_IN: () => requireLogin(() => {}),
    TOGGLE_SAVED: toggleSaved,
    UNBOOK: unbookConfirm.setOpen,
  };
  const onPress = async () => {
    const isSignedIn = authorizedUserId != null;
    // The flags matter only to signed-out visitors, because `getPressAction` asks about guests
    // after it has found that nobody is signed in. Their press waits for flags that are still
    // loading, while a member's press goes on at once.
    const flags = isSignedIn || !areFlagsLoading ? accessFlags : (await refetchAccessFlags()).accessFlags;
    const canGuestsBook = flags.includes("VENMO_KILLER");
    // Tries out the decision for an assumed venue access. For a member, `getAction(false)` gives
    // `BUY_VENUE_PASS` only where access would change the outcome. A venue class that is already
    // booked gives `UNBOOK`, for example, and needs no plan.
    const getAction = (hasVenueAccess: boolean) =>
      getPressAction({ ...bookedClass, canGuestsBook, hasVenueAccess, isSignedIn });
    // For a venue's classes, wait until the member's plan has loaded. Otherwise members could be asked to buy
    // a plan that they already have.
    if (!isSignedIn || getAction(false) !== "BUY_VENUE_PASS") return actions[getAction(false)]();
    const user = await loadUser();
    // Without a user the plan is unknown, so an error is shown instead of an offer to buy a pass.
    // A user without a subscription counts as having no access.
    return user ? actions[getAction(user.subscription?.hasVenueAccess ?? false)]() : showBookingError();
  };

  // The button gets `isStarred` from the hook instead of the props, so that a toggle can show
  // before the class itself is updated. `isPaying` comes from a shared context, so it counts as
  // loading here only while this button's own drop-in or guest modal is open.
  return (
    <>
      <BookButton
        bookedClass={{ ...bookedClass, isStarred }}
        containerStyle={containerStyle}
        isActionButton={isActionButton}
        isLoading={isLoading || (isPaying && (isDropInOpen || isGuestBookingOpen))}
        onPress={() => void runAction(onPress)}
        shouldShowIcon={shouldShowIcon}
        size={size}
      />
      {isUnbookOpen && (
        <UnbookConfirm
          bookedClass={bookedClass}
          isLoading={isLoading}
          onClose={unbookConfirm.setClosed}
          onRemove={() =>
            runAction(
              generateOnRemove({
                bookedClass,
                onCloseUnbookModal: unbookConfirm.setClosed,
                onRejected,
                removeClassFromSchedule: withVerification(false, removeClassFromSchedule),
              }),
            )
          }
        />
      )}
      <CompleteProfileConfirm
        isOpen={isProfileOpen}
        navigation={navigation}
        onClose={profileConfirm.setClosed}
      />
      <PayDropInPriceContext value={{ classId: id, onBooked, onClose: dropInModal.setClosed, onRejected }}>
        <MultiStepModal<DropInSteps>
          onClose={closeDropInModal}
          screens={dropInScreens}
          title="Book Event"
          visible={isDropInOpen}
        />
      </PayDropInPriceContext>
      <GuestBookingModal classId={id} isOpen={isGuestBookingOpen} onClose={guestBooking.setClosed} />
    </>
  );
};
