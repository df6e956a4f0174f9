/*
 * Collects everything the venue page needs into one request. The page itself selects the name and
 * three texts, and each section adds its fields through a fragment of its own. A section must
 * appear twice, as a spread in the query and as a document in the array below it. The coordinates
 * are optional, whereas the venue id and the input for the reviews are required.
 */
import { graphql, type ResultOf } from "../../graphql";
import { Amenities } from "./Amenities";
import { Covid } from "./Covid";
import { CheckinActivities } from "./checkinActivities";
import { CheckinSection } from "./checkinSection";
import { Header } from "./header";
import { ImageSlider } from "./imageSlider";
import { KeyInfo } from "./KeyInfo";
import { LeaveReview } from "./LeaveReview";
import { Location } from "./Location";
import { ReviewsSection } from "./ReviewsSection";

/** Mutations that change the page's data, such as a check-in or a review, refetch this query by name. */
export const gymQuery = graphql(
  `
    query VenueProfile_Gym($id: Int!, $lat: Float, $long: Float, $reviewsInput: GymReviewsFeedInput!) {
      gym(id: $id, lat: $lat, long: $long) {
        id
        name
        checkinInstructions
        description
        knowBeforeYouGo
        ...AmenitiesSection
        ...CheckinActivities
        ...CheckinSection
        ...Covid
        ...Header
        ...VenueProfile_ImageSlider
        ...VenueProfileKeyInfo
        ...LeaveReview
        ...LocationSection
        ...ReviewsSection
      }
    }
  `,
  [
    Amenities.fragments.gym,
    CheckinActivities.fragments.gym,
    CheckinSection.fragments.gym,
    Covid.fragments.gym,
    Header.fragments.gym,
    ImageSlider.fragments.gym,
    KeyInfo.fragments.gym,
    LeaveReview.fragments.gym,
    Location.fragments.gym,
    ReviewsSection.fragments.gym,
  ],
);

/**
 * The server may answer with null for the venue. This type excludes that, so the null case has to
 * be handled before the page is rendered.
 */
export type VenueProfileGym = NonNullable<ResultOf<typeof gymQuery>["gym"]>;
