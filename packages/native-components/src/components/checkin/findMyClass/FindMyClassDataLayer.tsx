import { useQuery } from "@apollo/client/react";
import { useEffect, useEffectEvent } from "react";
import { graphql } from "../../../graphql";
import { useReferenceTime } from "../../../hooks/useReferenceTime";
import type { ClassChoice, StepProps } from "../Checkin.types";
import { getCheckinClassesInput } from "../Checkin.utils";
import { FindMyClass } from "./FindMyClass";

const myClassQuery = graphql(`
  query myClassQuery($input: ClassesFeedInput!) {
    classesFeed(input: $input) { classes { id } }
  }
`);

type FindMyClassDataLayerProps = StepProps & {
  selectClass: (choice: ClassChoice) => void;
  selectedGymId: number;
};

/**
 * Shown after the member has gone back from the list of venues. If the member has booked a class at the
 * selected venue, selects that class.
 */
export const FindMyClassDataLayer = ({
  onClose,
  selectClass,
  selectedGymId: gymId,
  setScreen,
}: FindMyClassDataLayerProps) => {
  const { time } = useReferenceTime();
  const { data, loading } = useQuery(myClassQuery, {
    variables: { input: { ...getCheckinClassesInput({ gymId, time }), first: 1, onlyMySchedule: true } },
  });
  const classId = data?.classesFeed?.classes?.[0]?.id;
  const goToNextStep = useEffectEvent(() => {
    if (classId !== undefined) selectClass(classId);
    setScreen("SELECT_CLASS");
  });
  useEffect(() => {
    if (!loading) goToNextStep();
  }, [loading]);
  return <FindMyClass onClose={onClose} />;
};
