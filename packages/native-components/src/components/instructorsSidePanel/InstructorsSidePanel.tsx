import { formatCount, getFullname } from "@quorvale/core";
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
  /** The instructor of the class that the page shows. */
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
  const renderInstructor = ({ id, subscribersTotal, urlSlug, user }: PanelInstructor) => (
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
      secondaryText={id === instructorId ? "Currently Watching" : formatCount(subscribersTotal, "Follower")}
    />
  );
  const renderTitle = (title: string) => (
    <Text role="heading" size="footnote" style={stylesheets.main.title}>
      {title}
    </Text>
  );
  return (
    <ScrollView style={themed("panel")}>
      {myInstructors.length > 0 && renderTitle("INSTRUCTORS YOU FOLLOW")}
      {myInstructors.map(renderInstructor)}
      {renderTitle("POPULAR INSTRUCTORS")}
      {popularInstructors.map(renderInstructor)}
    </ScrollView>
  );
};
