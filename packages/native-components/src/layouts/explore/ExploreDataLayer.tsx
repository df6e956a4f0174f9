/*
 * Collects the state behind the Explore screen, such as the search text, the position, the sign-in
 * and the member's plan, and turns it into props for `Explore`. The sections are computed again on
 * each render, so they follow changes in any of these.
 */
import { useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { useAuthorizedUserId, useMemberPlan } from "../../hooks/member";
import { useBackHandler } from "../../hooks/useBackHandler";
import { useGeoLocationWithTimeout } from "../../hooks/useGeoLocation";
import { useReferenceTime } from "../../hooks/useReferenceTime";
import { type RootState, reduxStore } from "../../reduxStore";
import type { ScreenProps } from "../../routes";
import { generateGoToRoute, getReturnParams } from "../../utilities/navigation";
import { isWeb } from "../../utilities/platform";
import { Explore } from "./Explore";
import { isInRegion } from "./Explore.utils";
import { getExploreSections } from "./getExploreSections";
import { BuddyPassSection, MyInstructorsWithPasses } from "./rails";

type ExploreDataLayerProps = ScreenProps<"Explore"> & {
  /** Whether the window is wide enough to show the instructors beside the other sections. */
  shouldAllowWideScreen?: boolean;
};

export const ExploreDataLayer = ({
  navigation,
  route,
  shouldAllowWideScreen = false,
}: ExploreDataLayerProps) => {
  const showAllGyms = useSelector(({ explore }: RootState) => explore.showAllGyms);
  const dispatch = useDispatch();
  const [search, setSearch] = useState("");
  // Clearing the text ends the search, and the sections become visible again.
  useBackHandler(!!search, () => setSearch(""));
  // `isLocating` is taken out because only the sections need it. The rest serves both as the
  // origin of searches and for the region check.
  const { isLocating, ...location } = useGeoLocationWithTimeout();
  const { time: now } = useReferenceTime();
  const searchOrigin = { lat: location.latitude, long: location.longitude, now };
  // The loose comparison treats null and undefined alike, as signed out.
  const isSignedIn = useAuthorizedUserId() != null;

  const { hasVenueAccess, plan } = useMemberPlan();
  const FirstRail = shouldAllowWideScreen ? BuddyPassSection : MyInstructorsWithPasses;

  // `hasVenueAccess` is undefined until the plan is known. The header then acts as if there were
  // no access, but the sections receive the undefined value and can wait. `usesPasses` is also
  // left undefined, since a plan that is null would otherwise be taken as final.
  return (
    <Explore
      closeVenueList={showAllGyms ? () => dispatch(reduxStore.explore.actions.closeShowAllGyms()) : null}
      findMore={generateGoToRoute({ navigation, routeName: "Events" })}
      hasVenueAccess={hasVenueAccess ?? false}
      isSignedIn={isSignedIn}
      sections={getExploreSections({
        firstRail: <FirstRail usesPasses={hasVenueAccess === undefined ? undefined : plan === null} />,
        hasVenueAccess,
        isInRegion: isInRegion(location),
        isLocating,
        isSignedIn,
        searchOrigin,
      })}
      search={search}
      setSearch={setSearch}
      shouldAllowWideScreen={shouldAllowWideScreen}
      signIn={
        isSignedIn || isWeb
          ? null
          : generateGoToRoute({ navigation, params: getReturnParams(route), routeName: "NewLogin" })
      }
    />
  );
};
