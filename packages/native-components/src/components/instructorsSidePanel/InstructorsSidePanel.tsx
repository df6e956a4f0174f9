import { countThings, getFullname } from "@quorvale/core";
import { useNavigation } from "@react-navigation/native";
import { ScrollView } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { generateGoToRoute } from "../../utilities/navigation";
import { ContactImage } from "../contactImage";
import { ListItem } from "../listItem";
import { Text } from "../text";
import type { PanelInstructor } from "./InstructorsSidePanel.operations";
import { stylesheets } from "./InstructorsSidePanel.styles";

type InstructorsSidePanelProps = {
  /** The one whose class is on the page. */
  instructorId?: number | null;
  myInstructors: readonly PanelInstructor[];
  popularInstructors: readonly PanelInstructor[];
};

export const InstructorsSidePanel = ({
  instructorId,
  myInstructors,
  popularInstructors,
}: InstructorsSidePanelProps) => {
  const themed = useThemeStyles(stylesheets);
  const navigation = useNavigation();
  const drawInstructor = ({ id, subscribersTotal, urlSlug, user }: PanelInstructor) => (
    <ListItem
      avatar={<ContactImage user={user} />}
      hasSecondaryText
      key={id}
      onPress={generateGoToRoute({
        navigation,
        params: { urlSlug: urlSlug ?? undefined },
        routeName: "InstructorProfile",
      })}
      primaryText={getFullname({ user })}
      secondaryText={id === instructorId ? "Currently Watching" : countThings(subscribersTotal, "Follower")}
    />
  );
  const drawTitle = (title: string) => (
    <Text role="heading" size="footnote" style={stylesheets.main.title}>
      {title}
    </Text>
  );
  return (
    <ScrollView style={themed("panel")}>
      {myInstructors.length > 0 && drawTitle("INSTRUCTORS YOU FOLLOW")}
      {myInstructors.map(drawInstructor)}
      {drawTitle("POPULAR INSTRUCTORS")}
      {popularInstructors.map(drawInstructor)}
    </ScrollView>
  );
};
