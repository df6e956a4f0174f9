/*
 * Loads a class and the people around it, and decides which state of the page to show. The class
 * is queried first, and its retained result unlocks a second query that polls for people while the
 * screen is in focus. The class also feeds two values that change with the clock: whether it is
 * over and whether the studio is open. A class that is confirmed not to exist gets its own page,
 * while other failures are left to `AsyncContent` inside the normal frame.
 */
import { skipToken, useQuery } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { AsyncContent } from "../../components/asyncContent";
import { NotFound } from "../../components/notFound";
import { ScreenFrame } from "../../components/screenFrame";
import { TextButton } from "../../components/textButton";
import { isConfirmedMissing } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useAccessFlags } from "../../hooks/useAccessFlags";
import { getClassShareTitle, getSharedClassPage, useDeepLinking } from "../../hooks/useDeepLinking";
import { useRetainedData } from "../../hooks/useRetainedData";
import { useTimeDependentValue } from "../../hooks/useTimeDependentValue";
import type { ScreenProps } from "../../routes";
import { showCopiedAlert } from "../../utilities/device";
import { generateGoToRoute } from "../../utilities/navigation";
import { bottomPadding } from "../../utilities/safeArea";
import { isClassOver } from "../../utilities/times";
import { InstructorEventProfile } from "./InstructorEventProfile";
import { classQuery, classWaitersQuery } from "./InstructorEventProfile.operations";
import { isStudioOpenNow } from "./InstructorEventProfile.utils";

/**
 * The lists of people can be up to 7.5 seconds behind the server, plus the time of the request.
 */
const POLL_INTERVAL_MS = 7500;

/**
 * The page of a class as its instructor sees it. It shows who is coming, and a button that opens the
 * broadcast screen.
 */
export const InstructorEventProfileDataLayer = ({
  navigation,
  route,
}: ScreenProps<"InstructorEventProfile">) => {
  // Can be undefined if the route has no parameters, in which case both queries are skipped.
  const id = route.params?.id;
  const insets = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const authorizedUserId = useAuthorizedUserId();
  const { accessFlags } = useAccessFlags();
  const { data, error, loading } = useQuery(
    classQuery,
    id == null ? skipToken : { variables: { input: { id } } },
  );
  // The ID is the filter here, which ties the retained class to the one that the route asks for.
  const { retained: classInstance, ...state } = useRetainedData(data?.class, {
    filters: String(id),
    loading,
  });
  // Waits for the class, so nothing is polled for an ID that gives no result. An interval of 0
  // turns polling off while another screen is in focus, and the people who are already loaded stay
  // in the list.
  const { data: attendeesData } = useQuery(
    classWaitersQuery,
    id == null || !classInstance
      ? skipToken
      : { pollInterval: isFocused ? POLL_INTERVAL_MS : 0, variables: { input: { id } } },
  );
  // False until the class has loaded, like `isStudioOpen` below.
  const isOver = useTimeDependentValue(() => classInstance !== undefined && isClassOver(classInstance));
  // Needs regular evaluation because the studio opens as time passes, without any new data. It
  // stays open after the start time, since the difference is then negative, until the class has an
  // end time.
  const isStudioOpen = useTimeDependentValue(
    () => classInstance !== undefined && isStudioOpenNow(classInstance),
  );
  // Called before the class is known, because hooks must run in the same order on each render.
  // `isLoading` tells it that the title isn't final yet.
  const { copyUrlToClipboard } = useDeepLinking({
    ...getSharedClassPage({ id, title: getClassShareTitle(classInstance) }),
    isLoading: !classInstance,
    onCopiedToClipboard: () => showCopiedAlert("Copied to clipboard"),
  });
  // Must come after all the hooks, since an early return above them would change how many run.
  // Both conditions are needed: a failure such as a lost connection doesn't prove that the class
  // is missing.
  if (state.hasFailed && isConfirmedMissing(error)) return <NotFound />;
  // Only an explicit false counts as inactive, so a null `isActive` still allows edits. In-person
  // classes can't be edited once they are over, but those of other formats can.
  const canEdit =
    classInstance && classInstance.isActive !== false && (classInstance.format !== "IN_PERSON" || !isOver);
  return (
    <ScreenFrame
      backupRouteName="InstructorDashboard"
      right={
        canEdit && (
          <TextButton
            color="BLUE"
            onPress={generateGoToRoute({ navigation, params: { id }, routeName: "UpdateClassSchedule" })}
          >
            Edit
          </TextButton>
        )
      }
      title="Event"
    >
      <AsyncContent {...state}>
        {classInstance && (
          <InstructorEventProfile
            bottomPadding={bottomPadding({ insets })}
            classInstance={classInstance}
            copyUrlToClipboard={copyUrlToClipboard}
            hasBookingCodes={classInstance.instructor2?.id === authorizedUserId}
            hasThirdPartyIngestAccess={accessFlags.includes("THIRD_PARTY_INGEST")}
            isStudioOpen={isStudioOpen}
            navigation={navigation}
            scheduledAttendees={attendeesData?.class?.scheduledAttendees}
            waiters={attendeesData?.class?.liveStreamWaiters}
          />
        )}
      </AsyncContent>
    </ScreenFrame>
  );
};
