/*
 * Defines the class page's GraphQL documents and the types that the rest of the page derives from
 * them. The class query is mostly put together from fragments that the sections and shared
 * components own, so a component that needs another field adds it to its own fragment. The page
 * itself selects only the few fields at the top of the query.
 */
import { ClassStream } from "../../components/classStream";
import { StatusUpdater } from "../../components/statusUpdater";
import { graphql, type ResultOf } from "../../graphql";
import { Attendees } from "./Attendees";
import { ActionButtons } from "./actionButtons";
import { Description } from "./Description";
import { Details } from "./Details";
import { Instructor } from "./instructor";
import { KnowBeforeYouGo } from "./KnowBeforeYouGo";
import { KeyInfo } from "./keyInfo";
import { Location } from "./Location";
import { OpenForBusiness } from "./OpenForBusiness";
import { Top } from "./top";
import { Venue } from "./Venue";
import { Viewers } from "./Viewers";

/**
 * A fragment spread in the text also needs its entry in the array, which supplies the definition.
 * The names can differ: `...Map` is the fragment of `Location`. Fields such as `videos` and
 * `endTime`, which the page's utilities read, arrive through these fragments, so removing one can
 * take away data used elsewhere.
 */
export const classQuery = graphql(
  `
    query EventProfile_classQuery($input: ClassInput!) {
      class(input: $input) {
        id
        format
        gym { id ...KnowBeforeYouGo ...OpenForBusiness ...Venue }
        instructor2 { id ...Instructor }
        isActive
        isCancelled
        isVideoUploaded
        startTime
        status
        ...ActionButtons
        ...Attendees
        ...ClassStream
        ...Description
        ...Details
        ...EventProfileKeyInfo
        ...EventProfile_Viewers
        ...Map
        ...StatusUpdater
        ...Top
      }
    }
  `,
  [
    ActionButtons.fragments.class,
    Attendees.fragments.class,
    ClassStream.fragments.class,
    Description.fragments.class,
    Details.fragments.class,
    Instructor.fragments.instructor,
    KeyInfo.fragments.class,
    KnowBeforeYouGo.fragments.gym,
    Location.fragments.class,
    OpenForBusiness.fragments.gym,
    StatusUpdater.fragments.class,
    Top.fragments.class,
    Venue.fragments.gym,
    Viewers.fragments.class,
  ],
);

/**
 * The signed-in member's subscriptions to instructors. They let the member watch the instructors' recordings.
 */
export const instructorSubscriptionsQuery = graphql(`
  query EventProfile_userQuery($input: UserInput!) {
    user(input: $input) {
      id
      instructorSubscriptions { id instructorProduct { id instructor { id } } status }
    }
  }
`);

/**
 * Reports changes of a live stream. They update the cached class, and so every screen that shows the class.
 */
export const liveStreamStatusUpdatedSubscription = graphql(`
  subscription EventProfile_liveStreamStatusUpdated($input: LiveStreamStatusUpdatedInput!) {
    liveStreamStatusUpdated(input: $input) {
      id
      isLiveNow
      isVideoUploaded
      liveStreamEndTime
      liveStreamStartTime
      liveStreamURL
      muxLiveStreamStatus
      status
    }
  }
`);

/**
 * The class without null, with the fields of the fragments included. That is why the page can
 * spread one object into the sections.
 */
export type EventProfileClass = NonNullable<ResultOf<typeof classQuery>["class"]>;
/**
 * Null is removed from `user` only. If the schema allows the list itself to be null, this type
 * still does too.
 */
export type InstructorSubscriptions = NonNullable<
  ResultOf<typeof instructorSubscriptionsQuery>["user"]
>["instructorSubscriptions"];
