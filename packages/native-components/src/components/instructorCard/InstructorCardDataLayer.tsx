import { useNavigation } from "@react-navigation/native";
import { generateGoToRoute } from "../../utilities/navigation";
import { InstructorCard, type InstructorCardProps } from "./InstructorCard";

export const InstructorCardDataLayer = (props: InstructorCardProps) => {
  const navigation = useNavigation();
  const params = { urlSlug: props.urlSlug ?? undefined };
  return (
    <InstructorCard
      {...props}
      onPress={generateGoToRoute({ navigation, params, routeName: "InstructorProfile" })}
    />
  );
};
