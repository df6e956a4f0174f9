import { getFullname } from "@quorvale/core";
import { useNavigation } from "@react-navigation/native";
import { use } from "react";
import { LeaveReviewModalContext } from "../../context/leaveReviewModal";
import { generateGoToRoute } from "../../utilities/navigation";
import { ClassCard, type ClassCardClass } from "../classCard";
import { Text } from "../text";
import { LogoRow } from "./LogoRow";
import type { ItemProps } from "./NotificationItem.fragments";
import { stylesheets } from "./NotificationItem.styles";
import { formatWeekdayAndTime, getClassTarget, getOwnClassText } from "./NotificationItem.utils";
import { pictures } from "./pictures";
import { Quote } from "./Quote";
import { Title } from "./Title";

const REFUND_TEXT =
  " and your refund has been initiated. Please allow 5-10 business days for your refund to process";

const ClassTile = (record: ClassCardClass) => (
  <ClassCard {...record} containerStyle={stylesheets.main.below} navigation={useNavigation()} />
);

export const BookedClass = ({ payload, ...baseProps }: ItemProps<"bookedClass">) => (
  <Title
    {...baseProps}
    description={`booked a spot in ${getOwnClassText(payload.class)}`}
    icon={pictures.tick}
    target={getClassTarget(payload.class)}
    user={payload.user}
  />
);

export const ClassCancelled = ({ payload, ...baseProps }: ItemProps<"classCancelled">) => {
  const { cancellationNote, format, gym, instructor2 } = payload;
  // The app refunds nothing for a venue's own classes, because members pay the venue itself.
  const isRefunded = format === "IN_PERSON" && !gym;
  return (
    <Title
      {...baseProps}
      description={`cancelled a class you had on your schedule${isRefunded ? REFUND_TEXT : ""}`}
      icon={pictures.cancel}
      isIconWide
      target={getClassTarget(payload)}
      user={instructor2?.user ?? null}
    >
      {cancellationNote ? <Quote text={cancellationNote} /> : <ClassTile {...payload} />}
    </Title>
  );
};

export const ClassReview = ({ payload, ...baseProps }: ItemProps<"classReview">) => {
  const { feedback, rating, user } = payload;
  return (
    <Title
      {...baseProps}
      description={`left a ${rating ? `${rating}-star ` : ""}review for ${getOwnClassText(payload.class)}`}
      icon={pictures.reviewStar}
      isIconWide
      target={
        payload.class
          ? { params: { classId: payload.class.id }, routeName: "InstructorLiveStreamCompleted" }
          : undefined
      }
      user={user}
    >
      <Quote text={feedback} />
    </Title>
  );
};

const getClassChangedText = (name: string | null | undefined): string =>
  `changed the\u00a0${name ? `${name}\u00a0` : ""}class you scheduled. View the changes in the Schedule tab.`;

export const ClassUpdated = ({ payload, ...baseProps }: ItemProps<"classUpdated">) => (
  <Title
    {...baseProps}
    description={getClassChangedText(payload.name)}
    icon={pictures.calendar4}
    isIconWide
    target={getClassTarget(payload)}
    user={payload.instructor2?.user ?? null}
  >
    <ClassTile {...payload} />
  </Title>
);

export const ClassUpdatedWithNote = ({ payload, ...baseProps }: ItemProps<"classUpdatedWithNote">) => (
  <Title
    {...baseProps}
    description={getClassChangedText(payload.class?.name)}
    icon={pictures.calendar4}
    isIconWide
    target={getClassTarget(payload.class)}
    user={payload.class?.instructor2?.user ?? null}
  >
    <Quote text={payload.note} />
  </Title>
);

export const FriendAttendingClass = ({ payload, ...baseProps }: ItemProps<"friendAttendingClass">) => {
  const { name, startTime } = payload.class ?? {};
  const time = startTime == null ? "" : ` ${formatWeekdayAndTime(startTime)}`;
  return (
    <Title
      {...baseProps}
      description={`is attending\u00a0${name ?? "a class"}\u00a0with you${time}`}
      icon={pictures.friendAttending}
      target={getClassTarget(payload.class)}
      user={payload.user}
    />
  );
};

export const InPersonReminder = ({ payload, ...baseProps }: ItemProps<"inPersonReviewReminder">) => {
  const { toggleReviewsModal } = use(LeaveReviewModalContext);
  if (!payload.class) return null;
  const { format, id, instructor2, name } = payload.class;
  // A class that is held by a venue may have no instructor.
  const instructor = getFullname(instructor2);
  return (
    <LogoRow
      {...baseProps}
      description={`How was ${name ?? "your class"}?  Leave some feedback${instructor && ` for ${instructor}`}!`}
      icon={pictures.reviewStar}
      onPress={() => toggleReviewsModal({ format, id })}
    />
  );
};

export const ShareActivity = ({ payload, ...baseProps }: ItemProps<"share">) => {
  const { comment, sharer } = payload;
  if (!payload.class) return null;
  const { name, startTime } = payload.class;
  const time = startTime == null ? "" : `on ${formatWeekdayAndTime(startTime)} `;
  return (
    <Title
      {...baseProps}
      description={`shared\u00a0${name ?? "a class"}\u00a0${time}with you`}
      icon={pictures.share4}
      isIconWide
      target={getClassTarget(payload.class)}
      user={sharer}
    >
      {!!comment && <Text style={stylesheets.main.below}>{`“${comment}”`}</Text>}
      <ClassTile {...payload.class} />
    </Title>
  );
};

export const VideoUploadProcessed = ({ payload, ...baseProps }: ItemProps<"videoUploadProcessed">) => {
  const navigation = useNavigation();
  const target = getClassTarget(payload);
  return (
    <LogoRow
      {...baseProps}
      description="Your uploaded video has finished processing."
      icon={pictures.myVideos}
      onPress={target && generateGoToRoute({ navigation, ...target })}
    />
  );
};
