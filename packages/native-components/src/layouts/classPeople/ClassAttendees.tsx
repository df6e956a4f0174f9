import { useNavigation } from "@react-navigation/native";
import { SectionList } from "react-native";
import { Friend } from "../../components/friend";
import { SectionHeader } from "../../components/sectionHeader";
import type { ResultOf } from "../../graphql";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import { generateGoToRoute } from "../../utilities/navigation";
import type { attendeesQuery } from "./ClassPeople.operations";

type ClassAttendeesProps = NonNullable<ResultOf<typeof attendeesQuery>["class"]>;

export const ClassAttendees = ({ invitees, scheduledAttendees }: ClassAttendeesProps) => {
  const navigation = useNavigation();
  return (
    <SectionList
      contentContainerStyle={useBottomInsetStyle()}
      renderItem={({ index, item, section }) => (
        <Friend
          isLastListItem={index === section.data.length - 1}
          onSelect={generateGoToRoute({ navigation, params: { userId: item.id }, routeName: "UserProfile" })}
          user={item}
        />
      )}
      renderSectionHeader={({ section }) => <SectionHeader section={section} />}
      sections={[
        { data: scheduledAttendees ?? [], title: "Coming" },
        ...(invitees?.length ? [{ data: invitees, title: "Invited" }] : []),
      ]}
    />
  );
};
