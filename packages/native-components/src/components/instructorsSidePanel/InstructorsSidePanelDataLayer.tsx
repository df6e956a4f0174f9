import { skipToken, useQuery } from "@apollo/client/react";
import type { VariablesOf } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { InstructorsSidePanel } from "./InstructorsSidePanel";
import { instructorsQuery } from "./InstructorsSidePanel.operations";

type Input = VariablesOf<typeof instructorsQuery>["input"];

const POPULAR_INPUT: Input = {
  excludeLowRating: true,
  first: 10,
  isApproved: true,
  isFavorite: false,
  orderBy: [{ direction: "DESC", field: "subscribersTotal" }],
};
const FOLLOWED_INPUT: Input = { first: 25, isApproved: true, isFavorite: true };

/** A column with followed and popular instructors. Wide windows show it beside the page's content. */
export const InstructorsSidePanelDataLayer = ({ instructorId }: { instructorId?: number | null }) => {
  const isGuest = useAuthorizedUserId() == null;
  const fetchPolicy = "cache-first";
  const { data: popular } = useQuery(instructorsQuery, { fetchPolicy, variables: { input: POPULAR_INPUT } });
  const { data: followed } = useQuery(
    instructorsQuery,
    isGuest ? skipToken : { fetchPolicy, variables: { input: FOLLOWED_INPUT } },
  );
  return (
    <InstructorsSidePanel
      instructorId={instructorId}
      myInstructors={(!isGuest && followed?.instructorsFeed?.instructors) || []}
      popularInstructors={popular?.instructorsFeed?.instructors ?? []}
    />
  );
};
