/*
 * Loads the schedule in two steps: first the instructor by the `urlSlug` of the route, then the
 * classes by the instructor's id. The feed is grouped into days and passed to
 * `InstructorProfileSchedule`. If the instructor is confirmed to be missing, the screen shows
 * `NotFound` instead.
 */
import { skipToken, useQuery } from "@apollo/client/react";
import dayjs from "dayjs";
import advancedFormat from "dayjs/plugin/advancedFormat";
import { NotFound } from "../../components/notFound";
import { isConfirmedMissing } from "../../graphql";
import { useCachedData } from "../../hooks/useCachedData";
import { useReferenceTime } from "../../hooks/useReferenceTime";
import { useToday } from "../../hooks/useToday";
import type { ScreenProps } from "../../routes";
import { getDaySections, getUpcomingRange, SOONEST_FIRST } from "../../utilities/times";
import { InstructorProfileSchedule } from "./InstructorProfileSchedule";
import { classesQuery, instructorQuery } from "./InstructorProfileSchedule.operations";

// The day titles use `Do`, which dayjs only supports with this plugin. It turns 3 into "3rd".
dayjs.extend(advancedFormat);

/** An instructor's classes of the coming week. */
export const InstructorProfileScheduleDataLayer = ({
  navigation,
  route,
}: ScreenProps<"InstructorProfileSchedule">) => {
  const urlSlug = route.params?.urlSlug;
  const { time: now } = useReferenceTime();
  const today = useToday();
  // The route may come without parameters or a `urlSlug`. `skipToken` then keeps the query from
  // being sent.
  const {
    data,
    error,
    loading: isInstructorLoading,
  } = useQuery(instructorQuery, urlSlug == null ? skipToken : { variables: { input: { urlSlug } } });
  const instructor = data?.instructorByUrlSlug;
  // Skipped until the instructor is known, because the input needs the id.
  const classesResult = useQuery(
    classesQuery,
    instructor
      ? {
          variables: {
            input: {
              includeFormats: ["IN_PERSON", "LIVE_STREAM"],
              instructorId: instructor.id,
              isOver: false,
              orderBy: SOONEST_FIRST,
              startTimeRange: getUpcomingRange({ days: 7, hoursAgo: 3, now }),
              type: "CLASS",
            },
          },
        }
      : skipToken,
  );
  // A skipped query reports that it isn't loading. Without the instructor's loading state, the
  // list would say that there are no classes before the query for them had even started.
  const { retained: feed, ...state } = useCachedData(
    { ...classesResult, loading: classesResult.loading || isInstructorLoading },
    ({ classesFeed }) => classesFeed,
    `${urlSlug}`,
  );
  // `instructor` is also undefined while its query runs, so the loading check keeps `NotFound`
  // from flashing up.
  const isInstructorMissing = !instructor && !isInstructorLoading && isConfirmedMissing(error);
  // This return has to stay below all the hooks, because React requires the same hooks in every
  // render.
  if (isInstructorMissing) return <NotFound />;
  return (
    <InstructorProfileSchedule
      {...state}
      firstname={instructor?.user?.firstname?.trim()}
      navigation={navigation}
      sections={getDaySections(feed?.classes ?? [], today, "dddd, MMM Do")}
      urlSlug={urlSlug}
    />
  );
};
