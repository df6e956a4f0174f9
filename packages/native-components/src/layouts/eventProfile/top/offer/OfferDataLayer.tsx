import { useNavigation, useRoute } from "@react-navigation/native";
import { useAuthorizedUserId } from "../../../../hooks/member";
import { useAccessFlags } from "../../../../hooks/useAccessFlags";
import { generateCheckAuthentication, generateGoToRoute } from "../../../../utilities/navigation";
import type { TopClass } from "../Top.fragments";
import { Offer } from "./Offer";

export const OfferDataLayer = ({ instructor2 }: Pick<TopClass, "instructor2">) => {
  const { accessFlags, isLoading } = useAccessFlags();
  const authorizedUserId = useAuthorizedUserId();
  const navigation = useNavigation();
  const route = useRoute();
  const instructorId = instructor2?.id;
  const subscribe = generateCheckAuthentication({
    authorizedUserId,
    callback: generateGoToRoute({
      navigation,
      params: { fromRouteName: route.name, id: instructorId },
      routeName: "SubscribeToInstructor",
    }),
    navigation,
    route,
  });
  const viewPlans = accessFlags.includes("HIDE_VIRTUAL_PLAN")
    ? generateGoToRoute({ navigation, routeName: "TesvaraVenuePass" })
    : generateGoToRoute({ navigation, params: { instructorId }, routeName: "Subscriptions" });
  return (
    <Offer
      hasInstructorSubscriptions={accessFlags.includes("INSTRUCTOR_SUBSCRIPTIONS")}
      instructor2={instructor2}
      isLoading={isLoading}
      subscribe={subscribe}
      viewPlans={viewPlans}
    />
  );
};
