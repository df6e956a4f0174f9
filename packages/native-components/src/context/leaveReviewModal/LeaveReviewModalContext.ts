import { createContext } from "react";
import type { RouteName, RouteParams } from "../../routes";

/** What happens when the modal closes: the screen goes back, or another one opens. */
export const ROUTING_TYPES = { back: "BACK", route: "ROUTE" } as const;

type PostSurveyRouting = {
  [Name in RouteName]: {
    type: (typeof ROUTING_TYPES)[keyof typeof ROUTING_TYPES];
    route: Name;
    params: RouteParams[Name];
  };
}[RouteName];

type LeaveReviewModalContextValue = {
  /** The member has watched enough of the class to be asked for a review. */
  isReviewable: boolean;
  setPostSurveyRouting: (routing: PostSurveyRouting) => void;
  /** Opens the modal about a class, or closes it. */
  toggleReviewsModal: (classInstance?: { id: number; format?: string | null }) => void;
};

/** The review modal of the screen that a widget stands on. Without one nobody is asked. */
export const LeaveReviewModalContext = createContext<LeaveReviewModalContextValue>({
  isReviewable: false,
  setPostSurveyRouting: () => {},
  toggleReviewsModal: () => {},
});
