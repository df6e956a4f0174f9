import { createContext } from "react";
import type { RouteName, RouteParams } from "../../routes";

/** What happens when the modal closes: the screen goes back, or another one opens. */
export const ROUTING_TYPES = { back: "BACK", route: "ROUTE" } as const;

/** Going back, the route is the one to end up on when this is the only screen. */
type Routing = {
  [Name in RouteName]: {
    type: (typeof ROUTING_TYPES)[keyof typeof ROUTING_TYPES];
    route: Name;
    params?: RouteParams[Name] | null;
  };
}[RouteName];

/** The screen stays where it is. */
export const EMPTY_ROUTING_INFO = { params: null, route: null, type: null };

export type PostSurveyRouting = Routing | typeof EMPTY_ROUTING_INFO;

/** The class that a review is about. Its format decides whether the venue or the stream is rated. */
export type ReviewedClass = { id: number; format?: string | null };

export type LeaveReviewModalContextValue = {
  classInstance: ReviewedClass | null;
  /** The member has watched enough of the class to be asked for a review. */
  isReviewable: boolean;
  /** Tells the server that the member was asked and said nothing, unless there is a review already. */
  onSendNullReview: () => void;
  postSurveyRouting: PostSurveyRouting;
  setClassInstance: (classInstance: ReviewedClass) => void;
  setIsReviewable: (isReviewable: boolean) => void;
  setPostSurveyRouting: (routing: PostSurveyRouting) => void;
  showReviewsModal: boolean;
  /** Opens the modal about a class, or closes it. */
  toggleReviewsModal: (classInstance?: ReviewedClass) => void;
};

const doNothing = () => {};

/** The review modal of the screen that a widget stands on. Without one nobody is asked. */
export const LeaveReviewModalContext = createContext<LeaveReviewModalContextValue>({
  classInstance: null,
  isReviewable: false,
  onSendNullReview: doNothing,
  postSurveyRouting: EMPTY_ROUTING_INFO,
  setClassInstance: doNothing,
  setIsReviewable: doNothing,
  setPostSurveyRouting: doNothing,
  showReviewsModal: false,
  toggleReviewsModal: doNothing,
});
