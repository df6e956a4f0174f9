import { useQuery } from "@apollo/client/react";
import { useMemberQuery } from "../../../hooks/member";
import { useReferenceTime } from "../../../hooks/useReferenceTime";
import { useRetainedData } from "../../../hooks/useRetainedData";
import { getCheckinClassesInput } from "../Checkin.utils";
import { SelectClass, type SelectClassStepProps } from "./SelectClass";
import { classesFeedQuery, gymQuery, userQuery } from "./SelectClass.operations";
import { getAvailableChoice } from "./SelectClass.utils";

export const SelectClassDataLayer = ({
  selectedClassId,
  selectedGymId: gymId,
  ...props
}: SelectClassStepProps & { selectedGymId: number }) => {
  const { time } = useReferenceTime();
  const gymResult = useQuery(gymQuery, { variables: { id: gymId } });
  const classesResult = useQuery(classesFeedQuery, {
    variables: { input: getCheckinClassesInput({ gymId, time }) },
  });
  const userResult = useMemberQuery(userQuery);
  const gym = useRetainedData(gymResult.data?.gym, gymResult);
  const classes = useRetainedData(classesResult.data?.classesFeed?.classes, classesResult);
  const user = useRetainedData(userResult.data?.user, userResult);
  const results = [gym, classes, user];
  return (
    <SelectClass
      {...props}
      classes={classes.retained ?? []}
      gym={gym.retained}
      hasDependents={Boolean(user.retained?.dependents?.length)}
      hasFailed={results.some(({ hasFailed }) => hasFailed)}
      hasPlanVisits={user.retained?.subscription?.hasVenueAccess ?? false}
      isLoading={results.some(({ isLoading }) => isLoading)}
      selectedClassId={getAvailableChoice(selectedClassId, classes.retained ?? [])}
    />
  );
};
