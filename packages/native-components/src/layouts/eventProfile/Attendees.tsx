import { useQuery } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { StyleSheet } from "react-native";
import { LoadError } from "../../components/loadError";
import { graphql, type ResultOf } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useRetainedData } from "../../hooks/useRetainedData";
import { generateGoToRoute } from "../../utilities/navigation";
import { People, PeoplePlaceholder } from "./people";
import { Section } from "./Section";

const fragments = { class: graphql(`fragment Attendees on Class { id usedCapacity }`) };

type Options<Entry> = { authorizedUserId?: number | null; scheduledAttendees: readonly Entry[] };

/** Returns the attendees with the signed-in member first. */
export const sortScheduledAttendees = <Entry extends { readonly id: number }>({
  authorizedUserId,
  scheduledAttendees,
}: Options<Entry>): readonly Entry[] => {
  const ownEntry = scheduledAttendees.find(({ id }) => id === authorizedUserId);
  return ownEntry
    ? [ownEntry, ...scheduledAttendees.filter((entry) => entry !== ownEntry)]
    : scheduledAttendees;
};

/** Another file refetches this query by name when the member books a class or cancels a booking. */
export const classScheduledAttendeesQuery = graphql(`
  query Attendees_classScheduledAttendeesFeed($input: ClassScheduledAttendeesFeedInput!) {
    classScheduledAttendeesFeed(input: $input) {
      scheduledAttendees { id user { id firstname lastname photo } }
    }
  }
`);

/** The error message is as high as the row of people that it replaces. */
const styles = StyleSheet.create({ loadError: { minHeight: 128 } });

/** Shows the members who have booked the class. */
const AttendeesDataLayer = ({ id, usedCapacity }: ResultOf<typeof fragments.class>) => {
  const authorizedUserId = useAuthorizedUserId();
  const navigation = useNavigation();
  const { data, loading } = useQuery(classScheduledAttendeesQuery, {
    variables: { input: { classId: id, first: 10, includeViewers: false } },
  });
  const { retained, hasFailed } = useRetainedData(data?.classScheduledAttendeesFeed, { loading });
  if (!retained) {
    if (!usedCapacity) return null;
    if (!hasFailed) return <PeoplePlaceholder total={usedCapacity} />;
    return (
      <Section>
        <LoadError isSmall style={styles.loadError} />
      </Section>
    );
  }
  const scheduledAttendees = retained.scheduledAttendees ?? [];
  const people = sortScheduledAttendees({ authorizedUserId, scheduledAttendees }).flatMap(
    ({ user }) => user ?? [],
  );
  if (!people.length) return null;
  return (
    <People
      linkText="See All Attendees"
      onPressLink={generateGoToRoute({ navigation, params: { id }, routeName: "ClassAttendees" })}
      people={people}
      // The number after the photos, such as "+3", only counts the loaded attendees.
      total={people.length}
    />
  );
};

export const Attendees = Object.assign(AttendeesDataLayer, { fragments });
