/*
 * Loads an instructor's offer and sells the subscription to the member. `verifyOffer` refetches
 * the offer to check that it is still as shown, `submitPayment` sends the purchase, and
 * `onSuccess` or `onError` opens the matching alert. The check and the purchase share
 * `unconfirmedPayment`, which stands for a payment whose outcome isn't known. The screen and the
 * checks before and after the purchase all use `getSubscriptionOffer`, so they agree on what
 * counts as subscribed.
 */
import { skipToken, useApolloClient, useQuery } from "@apollo/client/react";
import { crashReports, storeRating } from "@quorvale/device";
import { useIsOpen } from "@quorvale/hooks";
import { useState } from "react";
import { LoadError } from "../../components/loadError";
import { LoadingBox } from "../../components/loadingBox";
import { NotFound } from "../../components/notFound";
import { preventDoubleCharge, useUnconfirmedPayment } from "../../components/paymentMethodSubmit";
import { ScreenFrame } from "../../components/screenFrame";
import {
  getIsSubscribed,
  getUserSubscriptionToInstructor,
  instructorQuery,
  userQuery,
} from "../../components/subscribeButton";
import { usePreventLeavingWhilePaying } from "../../context/paymentMethodSelection";
import { isConfirmedMissing, type ResultOf, useSendMutation } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { analytics } from "../../utilities/analytics";
import { goBack, goForward } from "../../utilities/navigation";
import { verifyPurchase } from "../../utilities/plans";
import { getProductPrice } from "../../utilities/prices";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { SubscribeToInstructor } from "./SubscribeToInstructor";
import { subscribeToInstructorMutation } from "./SubscribeToInstructor.operations";
import { styles } from "./SubscribeToInstructor.styles";
import { generateVerifyOffer, getErrorText } from "./SubscribeToInstructor.utils";

type Instructor = ResultOf<typeof instructorQuery>["instructor"];
type Member = ResultOf<typeof userQuery>["user"];

/** The queries to refetch after the purchase. It may unlock recordings, and messages to the instructor. */
const UNLOCKED_QUERIES = ["DirectMessage_user", "EventProfile_classQuery"];

/** Returns the subscription that the instructor sells, and whether the member has it. */
const getSubscriptionOffer = (instructor?: Instructor, member?: Member) => {
  // Only the first product is offered. Without one, `productId` is undefined and the pay button
  // stays disabled.
  const instructorProduct = instructor?.instructorProducts?.[0];
  return {
    isSubscribed: getIsSubscribed(
      getUserSubscriptionToInstructor({
        instructorProduct,
        instructorSubscriptions: member?.instructorSubscriptions,
      }),
    ),
    price: getProductPrice({ product: instructorProduct }),
    productId: instructorProduct?.id,
  };
};

export const SubscribeToInstructorDataLayer = ({
  navigation,
  route,
}: ScreenProps<"SubscribeToInstructor">) => {
  const { fromRouteName, id } = route.params ?? {};
  const client = useApolloClient();
  // Stays null after a failure if `getErrorText` returns null, so no second alert opens when the
  // pay button has already shown one.
  const [errorText, setErrorText] = useState<string | null>(null);
  const [isSuccessAlertOpen, successAlert] = useIsOpen(false);
  // The key contains the id, for example `Instructor:7`, to keep payments to different instructors
  // apart.
  const unconfirmedPayment = useUnconfirmedPayment(`Instructor:${id}`);
  usePreventLeavingWhilePaying();
  const {
    data,
    error,
    loading,
    refetch: refetchInstructor,
  } = useQuery(instructorQuery, id == null ? skipToken : { variables: { input: { id } } });
  const { data: userData, refetch: refetchUser } = useMemberQuery(userQuery);
  const [subscribe] = useSendMutation(subscribeToInstructorMutation, { refetchQueries: UNLOCKED_QUERIES });
  const {
    retained: instructor,
    hasFailed,
    isLoading,
  } = useRetainedData(data?.instructor, { filters: String(id), loading });
  const { productId, ...offer } = getSubscriptionOffer(instructor, userData?.user);
  const backupRoute = {
    // Until the instructor has loaded, only the id is known.
    backupParams: instructor?.urlSlug ? { urlSlug: instructor.urlSlug } : { id },
    backupRouteName: "InstructorProfile",
  } as const;

  // Works with the results of the refetches, because `instructor` and `userData` in this closure
  // still hold the values of an earlier render.
  const fetchOffer = async () => {
    // The price comes from the instructor and the subscription from the member, so both have to be
    // fresh.
    const [latest, member] = await Promise.all([refetchInstructor(), refetchUser()]);
    // One failed request is enough to set `error`. `verifyOffer` tests it first, since an offer
    // built from incomplete data could look like a changed price.
    return {
      ...getSubscriptionOffer(latest.data?.instructor, member.data?.user),
      error: latest.error ?? member.error,
    };
  };
  // Compares with the price of this render, which is the one on screen. If that is $5 and the
  // refetch returns $6, the check fails and the member is told the new price. Once the screen
  // shows $6, the next check can pass.
  const verifyOffer = generateVerifyOffer({ fetchOffer, unconfirmedPayment, price: offer.price });
  const submitPayment = async (paymentMethodId: string) => {
    // The view already disables the button in this case. The check also narrows the type, so that
    // the mutation gets a defined id.
    if (productId === undefined)
      throw new Error(
        "The instructor doesn't sell a subscription. Disable the payment until there is a product id.",
      );
    return unconfirmedPayment.send({}, () =>
      sendAndVerify({
        // Only the member is refetched here, so the product is taken from the instructor that is
        // already loaded.
        isApplied: (member: Member) => getSubscriptionOffer(instructor, member).isSubscribed,
        refetch: refetchUser,
        send: async () => {
          const outcome = await subscribe({ input: { paymentMethodId, productId } });
          // The purchase may have succeeded although its response was lost. So the data that it changes is
          // refetched.
          if (outcome.error) {
            // Not awaited, so that reloading doesn't hold up the result of the payment.
            // `SubscribeButton_userQuery` is added only here, because a successful response
            // already contains the button's fields.
            void client.refetchQueries({ include: ["SubscribeButton_userQuery", ...UNLOCKED_QUERIES] });
          }
          // The callback also returns true if the response has no list of subscriptions, as
          // nothing can be concluded from that. It returns false only if there is a list and the
          // member isn't subscribed according to it.
          return verifyPurchase(
            outcome,
            (member) =>
              !member.instructorSubscriptions || getSubscriptionOffer(instructor, member).isSubscribed,
          );
        },
      }),
    );
  };
  const onSuccess = () => {
    // `screen` is the route that the member came from, not this one.
    analytics.track("subscribe", { plan: "instructor", screen: fromRouteName });
    successAlert.setOpen();
  };
  // The alert is closed before navigating, so that it doesn't stay open over the profile. The
  // rating request comes last and isn't awaited, and its failure is only reported, because it
  // mustn't disturb the finished purchase.
  const onPressOK = () => {
    successAlert.setClosed();
    goForward({ navigation, params: backupRoute.backupParams, routeName: "InstructorProfile" });
    storeRating.requestRating().catch(crashReports.report);
  };
  // Closing the error also leaves the screen, with the instructor's profile as the backup route.
  const onCloseError = () => {
    setErrorText(null);
    goBack({ ...backupRoute, navigation });
  };

  // Other failures keep the frame and show `LoadError` inside it, because the instructor may still
  // exist.
  if (hasFailed && isConfirmedMissing(error)) return <NotFound />;
  return (
    <ScreenFrame {...backupRoute}>
      {isLoading && <LoadingBox style={styles.loadingBox} />}
      {hasFailed && <LoadError />}
      {instructor && (
        <SubscribeToInstructor
          {...offer}
          errorText={errorText}
          instructorName={instructor.user?.firstname?.trim() || "Instructor"}
          isSuccessAlertOpen={isSuccessAlertOpen}
          onCloseError={onCloseError}
          onCloseSuccess={successAlert.setClosed}
          onError={(errors) => setErrorText(getErrorText(errors))}
          onPressOK={onPressOK}
          onSuccess={onSuccess}
          productId={productId}
          submitPayment={submitPayment}
          validationCallback={() => preventDoubleCharge(unconfirmedPayment, verifyOffer)}
        />
      )}
    </ScreenFrame>
  );
};
