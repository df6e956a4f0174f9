import { useApolloClient } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { type PropsWithChildren, useEffect, useEffectEvent, useState } from "react";
import {
  EMPTY_ROUTING_INFO,
  LeaveReviewModalContext,
  type PostSurveyRouting,
  type ReviewedClass,
  ROUTING_TYPES,
} from "../../context/leaveReviewModal";
import { loadable } from "../../utilities/components";
import { goBack, goForward } from "../../utilities/navigation";
import { ErrorBoundary } from "../errorBoundary";

const loadModal = () => import(".");
const LeaveReviewModal = loadable(() => loadModal().then((m) => m.LeaveReviewModal));

/** Lets any component on a screen open the review modal. Each screen has its own provider. */
export const LeaveReviewModalProvider = ({ children }: PropsWithChildren) => {
  const client = useApolloClient();
  const navigation = useNavigation();
  const [classInstance, setClassInstance] = useState<ReviewedClass | null>(null);
  const [isReviewable, setIsReviewable] = useState(false);
  const [postSurveyRouting, setPostSurveyRouting] = useState<PostSurveyRouting>(EMPTY_ROUTING_INFO);
  const [showReviewsModal, setShowReviewsModal] = useState(false);

  const toggleReviewsModal = (reviewedClass?: ReviewedClass) => {
    setClassInstance(reviewedClass ?? null);
    setShowReviewsModal(reviewedClass !== undefined);
  };
  const onSendNullReview = () => {
    if (classInstance) void loadModal().then((m) => m.sendNullReview({ classId: classInstance.id, client }));
  };

  const applyPostSurveyRouting = useEffectEvent(() => {
    const { params, route, type } = postSurveyRouting;
    if (showReviewsModal || type === null) return;
    setPostSurveyRouting(EMPTY_ROUTING_INFO);
    // On iPhones, a notification may have opened another screen in the meantime. The user stays there.
    if (!navigation.isFocused()) return;
    if (type === ROUTING_TYPES.back) {
      goBack({ backupParams: params ?? undefined, backupRouteName: route, navigation });
    } else goForward({ navigation, params: params ?? undefined, routeName: route });
  });
  // Leaves this screen after the modal has closed, if `postSurveyRouting` was set.
  useEffect(() => applyPostSurveyRouting(), [showReviewsModal]);

  return (
    <LeaveReviewModalContext
      value={{
        classInstance,
        isReviewable,
        onSendNullReview,
        postSurveyRouting,
        setClassInstance,
        setIsReviewable,
        setPostSurveyRouting,
        showReviewsModal,
        toggleReviewsModal,
      }}
    >
      {children}
      {showReviewsModal && (
        // If the modal crashes, only the modal closes. A video behind it continues to play.
        <ErrorBoundary onError={() => toggleReviewsModal()} screenName="LeaveReviewModal">
          <LeaveReviewModal />
        </ErrorBoundary>
      )}
    </LeaveReviewModalContext>
  );
};
