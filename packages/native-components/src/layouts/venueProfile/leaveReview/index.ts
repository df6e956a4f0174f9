import { LeaveReview as LeaveReviewView } from "./LeaveReview";
import { fragments } from "./LeaveReview.fragments";

export const LeaveReview = Object.assign(LeaveReviewView, { fragments });
