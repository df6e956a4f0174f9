/*
 * Draws the instructor as one pressable list row with avatar, full name and follower count. It
 * holds no state, and what a press does is left to the `onPress` it receives.
 */
import { formatCount, getFullname } from "@quorvale/core";
import { Avatar } from "../../../components/avatar";
import { ListItem } from "../../../components/listItem";
import { Section } from "../Section";
import type { InstructorInstructor } from "./Instructor.fragments";

/**
 * Picked from the fragment's type, so the two follow the query. `urlSlug` is left out because only
 * the press handler needs it.
 */
type InstructorProps = Pick<InstructorInstructor, "subscribersTotal" | "user"> & { onPress: () => void };

/** Shows the instructor of the class. */
export const Instructor = ({ onPress, subscribersTotal, user }: InstructorProps) => (
  <Section>
    <ListItem
      avatar={<Avatar user={user} />}
      hasSecondaryText
      onPress={onPress}
      primaryText={getFullname({ user })}
      secondaryText={formatCount(subscribersTotal, "Follower")}
    />
  </Section>
);
