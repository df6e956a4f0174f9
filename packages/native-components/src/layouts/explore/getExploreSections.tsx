/*
 * Builds the list of sections for the Explore screen, each with a key, a placeholder and an
 * element. The element carries the state of the section: a node to show, null if the section
 * doesn't belong on the screen, or undefined while that can't be decided. Sections for signed-in
 * users are left out of the list for guests. A last step holds back elements while the position is
 * awaited, so the rails that search by place aren't created with an origin that is about to
 * change.
 */
import { settings } from "@quorvale/device";
import type { ReactNode } from "react";
import { GymCard } from "../../components/gymCard";
import { InstructorCard } from "../../components/instructorCard";
import type { LazySection } from "../../components/lazySections";
import { LiveStream } from "../../components/liveStream";
import { RailPlaceholder } from "../../components/rail";
import { VideoCard } from "../../components/videoCard";
import {
  Instructors,
  isNewInstructor,
  LiveStreams,
  MyVenues,
  PopularVenues,
  RecommendedInstructors,
  type SearchOrigin,
  VenueClasses,
  VenueClassesPlaceholder,
  Videos,
} from "./rails";

/**
 * Used both in the list and in the last step, which recognizes the first section by this key. If
 * the two differed, that section would wait for the position as well.
 */
const MY_INSTRUCTORS = "my-instructors";

/**
 * The sizes come from the card components themselves, so a placeholder follows when a card's
 * dimensions change. Several sections share one element, which works because React elements are
 * never modified.
 */
const placeholders = {
  classes: <RailPlaceholder {...LiveStream.DIMENSIONS} />,
  instructors: <RailPlaceholder {...InstructorCard.DIMENSIONS.card} isRound />,
  myInstructors: <RailPlaceholder {...InstructorCard.DIMENSIONS.compact} isRound />,
  myVenues: <RailPlaceholder {...GymCard.DIMENSIONS.compact} />,
  venueClasses: <VenueClassesPlaceholder />,
  venues: <RailPlaceholder {...GymCard.DIMENSIONS.horizontal} />,
  videos: <RailPlaceholder {...VideoCard.DIMENSIONS} />,
};

type ExploreSectionsOptions = {
  /**
   * Passed in as an element because the caller picks the component, which depends on the width of
   * the window.
   */
  firstRail: ReactNode;
  /** Undefined until the member's plan has loaded. */
  hasVenueAccess: boolean | undefined;
  /**
   * The caller also passes true when the position is unknown. If the wait ends without a position,
   * the regional section is therefore shown.
   */
  isInRegion: boolean;
  /**
   * Whether the app is still waiting for the user's position. All sections except the first one wait for it.
   */
  isLocating: boolean;
  /**
   * Adds four sections, which filter by what the user has viewed or marked as a favorite, or
   * recommend instructors.
   */
  isSignedIn: boolean;
  /**
   * The place and time from which the rails search. The rail of new instructors also uses it to
   * decide who counts as new.
   */
  searchOrigin: SearchOrigin;
};

/**
 * Returns the element if the section belongs on the screen, and null if it doesn't. Returns undefined while
 * that isn't known yet.
 */
const renderIf = (isIncluded: boolean | undefined, element: ReactNode): ReactNode => {
  // This check has to come first. Undefined would otherwise count as false and give null, and the
  // venue sections would be ruled out while the plan is still loading.
  if (isIncluded === undefined) return undefined;
  // The caller has already created `element`, even if it is dropped here. That costs little, since
  // a component runs only once React renders its element.
  return isIncluded ? element : null;
};

/** Returns the sections of the Explore screen, in their order. */
export const getExploreSections = ({
  firstRail,
  hasVenueAccess,
  isInRegion,
  isLocating,
  isSignedIn,
  searchOrigin,
}: ExploreSectionsOptions): LazySection[] => {
  // The order here is the order on the screen. Allowing false lets a section be switched off in
  // place with `&&`, without breaking up the list. There are 18 entries, of which a guest keeps
  // 14. Each key has to be unique, because it identifies its section.
  const sections: (LazySection | false)[] = [
    { element: firstRail, key: MY_INSTRUCTORS, placeholder: placeholders.myInstructors },
    {
      element: renderIf(hasVenueAccess, <MyVenues />),
      key: "my-venues",
      placeholder: placeholders.myVenues,
    },
    {
      element: <PopularVenues />,
      key: "popular-venues",
      placeholder: placeholders.venues,
    },
    {
      element: renderIf(
        isInRegion,
        <LiveStreams
          filters={{ includeOwnedBy: ["INSTRUCTOR"], isHostedByQuorvale: true }}
          isInPerson
          shouldHideViewMore
          searchOrigin={searchOrigin}
          title={settings.REGIONAL_RAIL_TITLE}
        />,
      ),
      key: settings.REGIONAL_RAIL_KEY,
      placeholder: placeholders.classes,
    },
    {
      element: <LiveStreams searchOrigin={searchOrigin} />,
      key: "live-streams",
      placeholder: placeholders.classes,
    },
    {
      element: (
        <Instructors
          filters={{ excludeLowRating: false, orderBy: [{ direction: "DESC", field: "trending" }] }}
          searchOrigin={searchOrigin}
          title="Trending Instructors"
        />
      ),
      key: "trending-instructors",
      placeholder: placeholders.instructors,
    },
    {
      element: (
        <LiveStreams
          filters={{ includeOwnedBy: ["INSTRUCTOR"], withinDistance: 50 }}
          isInPerson
          showBetaTag
          searchOrigin={searchOrigin}
          title="Upcoming In-Person Classes"
        />
      ),
      key: "in-person",
      placeholder: placeholders.classes,
    },
    {
      element: (
        <Instructors
          filters={{ orderBy: [{ direction: "DESC", field: "subscribersTotal" }] }}
          searchOrigin={searchOrigin}
          title="Popular Instructors"
        />
      ),
      key: "popular-instructors",
      placeholder: placeholders.instructors,
    },
    { element: <Videos />, key: "videos", placeholder: placeholders.videos },
    {
      element: (
        <Videos filters={{ orderBy: { direction: "DESC", field: "trending" } }} title="Trending Classes" />
      ),
      key: "trending-videos",
      placeholder: placeholders.videos,
    },
    isSignedIn && {
      element: (
        <Videos
          filters={{ hasViewed: true, orderBy: { direction: "DESC", field: "viewedTime" } }}
          title="Watch it again"
        />
      ),
      key: "watch-it-again",
      placeholder: placeholders.videos,
    },
    {
      element: (
        <Instructors
          filters={{ excludeLowRating: false, orderBy: [{ direction: "DESC", field: "approvedTime" }] }}
          shouldShow={(instructor) => isNewInstructor(instructor, searchOrigin)}
          showLocation
          searchOrigin={searchOrigin}
          title="New Instructors"
        />
      ),
      key: "new-instructors",
      placeholder: placeholders.instructors,
    },
    {
      element: (
        <Videos
          filters={{ orderBy: { direction: "DESC", field: "liveStreamViewersTotal" } }}
          title="Popular Classes"
        />
      ),
      key: "popular-videos",
      placeholder: placeholders.videos,
    },
    {
      element: (
        <Instructors
          filters={{
            orderBy: [
              { direction: "ASC", field: "distance" },
              { direction: "DESC", field: "subscribersTotal" },
            ],
            withinDistance: 50,
          }}
          showLocation
          searchOrigin={searchOrigin}
          title="Nearby Instructors"
        />
      ),
      key: "nearby-instructors",
      placeholder: placeholders.instructors,
    },
    isSignedIn && {
      element: <Videos filters={{ hasViewed: false, isFavorite: true }} title="In case you missed it" />,
      key: "you-missed-it",
      placeholder: placeholders.videos,
    },
    isSignedIn && {
      element: <RecommendedInstructors searchOrigin={searchOrigin} />,
      key: "recommended-instructors",
      placeholder: placeholders.instructors,
    },
    isSignedIn && {
      element: (
        <LiveStreams
          filters={{ isFavorite: true }}
          searchOrigin={searchOrigin}
          title="Recommended Livestreams"
        />
      ),
      key: "recommended-live-streams",
      placeholder: placeholders.classes,
    },
    {
      element: renderIf(hasVenueAccess, <VenueClasses searchOrigin={searchOrigin} />),
      key: "classes",
      placeholder: placeholders.venueClasses,
    },
  ];
  // Removes only the entries that are false. A section whose element is null or undefined stays in
  // the list, so it keeps its key and its place when the element changes later.
  const includedSections = sections.filter((section) => section !== false);
  if (!isLocating) return includedSections;
  // Null is kept because a position can't change that answer. For a member without venue access,
  // "my-venues" stays null, while "popular-venues" becomes undefined until the wait is over. Each
  // held-back section is a copy that keeps its key and placeholder.
  return includedSections.map((section) =>
    section.key === MY_INSTRUCTORS || section.element === null ? section : { ...section, element: undefined },
  );
};
