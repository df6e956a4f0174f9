import { useNavigation } from "@react-navigation/native";
import { generateGoToRoute } from "../../utilities/navigation";
import { FollowButton } from "../followButton";
import { InstructorCard, type InstructorCardProps } from "./InstructorCard";

export const InstructorCardDataLayer = (props: InstructorCardProps) => {
  const navigation = useNavigation();
  const { id, isFavorite, mode, urlSlug, user } = props;
  const params = { urlSlug: urlSlug ?? undefined };
  return (
    <InstructorCard
      {...props}
      followButton={
        mode === "vertical" && (
          <FollowButton id={id} isFavorite={isFavorite} name={user?.firstname?.trim()} size="CONDENSED" />
        )
      }
      onPress={generateGoToRoute({ navigation, params, routeName: "InstructorProfile" })}
    />
  );
};
