import { createContext } from "react";
import type { RouteName, RouteParams } from "../../routes";

/** Where the user goes after the review modal has closed: back to the previous screen, or to another one. */
export const ROUTING_TYPES = { back: "BACK", route: "ROUTE" } as const;

/**
 * Where to go after the review modal has closed. The type `route` opens the given screen. The type `back`
 * returns to the previous screen, or opens the given one if there is none.
 */
type Routing = {
  [Name in RouteName]: {
    type: (typeof ROUTING_TYPES)[keyof typeof ROUTING_TYPES];
    route: Name;
    params?: RouteParams[Name] | null;
  };
}[RouteName];

/** The `postSurveyRouting` that keeps the user on the current screen after the review modal has closed. */
export const EMPTY_ROUTING_INFO = { params: null, route: null, type: null };

export type PostSurveyRouting = Routing | typeof EMPTY_ROUTING_INFO;

/** The class that a review is about. Its format decides whether the venue or the stream is rated. */
export type ReviewedClass = { id: number; format?: string | null };

export type LeaveReviewModalContextValue = {
  classInstance: ReviewedClass | null;
  /** Whether the member has watched enough of the class to be asked for a review. */
  isReviewable: boolean;
  /**
   * Tells the server that the member was asked for a review but didn't leave one. Does nothing if the member
   * has already reviewed the class.
   */
  onSendNullReview: () => void;
  postSurveyRouting: PostSurveyRouting;
  setClassInstance: (classInstance: ReviewedClass) => void;
  setIsReviewable: (isReviewable: boolean) => void;
  setPostSurveyRouting: (routing: PostSurveyRouting) => void;
  showReviewsModal: boolean;
  /** Opens the review modal for a class. Without an argument, closes the modal. */
  toggleReviewsModal: (classInstance?: ReviewedClass) => void;
};

const doNothing = () => {};

/**
 * The review modal of the current screen. On screens without a provider, members aren't asked for a review.
 */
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
