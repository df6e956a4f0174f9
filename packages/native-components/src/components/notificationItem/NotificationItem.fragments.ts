import { graphql, type ResultOf } from "../../graphql";
import type { introspection_types } from "../../graphql/schema.generated";
import { ClassCard } from "../classCard";
import { FriendButton } from "../friendButton";

const userFields = "id firstname lastname photo" as const;
/** The fields that decide whether a notification links to the class. */
const linkFields = "id isActive isCancelled" as const;
const instructorFields = `instructor2 { id user { ${userFields} } }` as const;

export const fragments = {
  /**
   * First come the fields that all notifications share, then a payload for each kind of notification. A
   * notification has at most one payload.
   */
  notification: graphql(
    `
      fragment NotificationItem on Notification {
        id
        createdTime
        seenTime
        bookedClass { id class { ${linkFields} name } user { ${userFields} } }
        classCancelled { cancellationNote ...ClassCard }
        classReview { id class { id name } feedback rating user { ${userFields} } }
        classUpdated { ...ClassCard }
        classUpdatedWithNote { id class { ${linkFields} name ${instructorFields} } note }
        directMessage { id message sender { ${userFields} } }
        favoritedInstructor { id user { ${userFields} } }
        feedItemComment { id comment feedItem { id } user { ${userFields} } }
        feedItemHighFive { id feedItem { id } user { ${userFields} } }
        friendAttendingClass { id class { ${linkFields} name startTime } user { ${userFields} } }
        friendRequest {
          id
          recipient { ${userFields} isFriend friendRequest { id status } }
          sender { ${userFields} isFriend friendRequest { id status } }
          status
        }
        group { id invitedBy { ${userFields} } name }
        inPersonReviewReminder { id class { id format name ${instructorFields} } }
        registeredUser { ${userFields} ...FriendButton }
        share { id class { ...ClassCard } comment sharer { ${userFields} } }
        subscribedInstructor { ${userFields} }
        taggedInFeedItem { id checkin { id gym { id name } user { ${userFields} } } }
        videoUploadProcessed { ${linkFields} }
      }
    `,
    [ClassCard.fragments.class, FriendButton.fragments.user],
  ),
};

export type NotificationRecord = ResultOf<typeof fragments.notification>;

/** The fields that every row shows, whatever its notification is about. */
export type NotificationBaseProps = Pick<NotificationRecord, "createdTime" | "seenTime">;

type SharedField = keyof NotificationBaseProps | "id";
export type PayloadName = Exclude<keyof NotificationRecord, SharedField>;

/** All payloads in the API's schema, including those that the fragment doesn't select yet. */
export type SchemaPayloadName = Exclude<keyof introspection_types["Notification"]["fields"], SharedField>;

export type ItemProps<Name extends PayloadName> = NotificationBaseProps & {
  payload: NonNullable<NotificationRecord[Name]>;
};

export type Person = NonNullable<NotificationRecord["subscribedInstructor"]>;
