import { graphql, type ResultOf } from "../../graphql";
import { ClassCard } from "../classCard";
import { FriendButton } from "../friendButton";

const person = "id firstname lastname photo" as const;
const instructor = `instructor2 { id user { ${person} } }` as const;

export const fragments = {
  /** What the row draws of itself, and below it the payloads, of which at most one is there. */
  notification: graphql(
    `
      fragment NotificationItem on Notification {
        id
        createdTime
        seenTime
        bookedClass { id class { id name } user { ${person} } }
        classCancelled { cancellationNote ...ClassCard }
        classReview { id class { id name } feedback rating user { ${person} } }
        classUpdated { ...ClassCard }
        classUpdatedWithNote { id class { id name ${instructor} } note }
        directMessage { id message sender { ${person} } }
        favoritedInstructor { id user { ${person} } }
        feedItemComment { id comment feedItem { id } user { ${person} } }
        feedItemHighFive { id feedItem { id } user { ${person} } }
        friendAttendingClass { id class { id name startTime } user { ${person} } }
        friendRequest {
          id
          recipient { ${person} isFriend friendRequest { id status } }
          sender { ${person} isFriend friendRequest { id status } }
          status
        }
        group { id invitedBy { ${person} } name }
        inPersonReviewReminder { id class { id format name ${instructor} } }
        registeredUser { ${person} ...FriendButton }
        share { id class { ...ClassCard } comment sharer { ${person} } }
        subscribedInstructor { ${person} }
        taggedInFeedItem { id checkin { id gym { id name } user { ${person} } } }
        videoUploadProcessed { id }
      }
    `,
    [ClassCard.fragments.class, FriendButton.fragments.user],
  ),
};

export type NotificationRecord = ResultOf<typeof fragments.notification>;
export type PayloadName = Exclude<keyof NotificationRecord, "createdTime" | "id" | "seenTime">;

/** What every row draws, whatever it tells of. */
export type NotificationBaseProps = Pick<NotificationRecord, "createdTime" | "seenTime">;

export type ItemProps<Name extends PayloadName> = NotificationBaseProps & {
  payload: NonNullable<NotificationRecord[Name]>;
};

export type Person = NonNullable<NotificationRecord["subscribedInstructor"]>;
