import { useRoute } from "@react-navigation/native";
import { useIsPast } from "../../hooks/useIsPast";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { ClassInstanceCard, type ClassInstanceCardProps } from "./ClassInstanceCard";

type ClassInstanceCardDataLayerProps = ClassInstanceCardProps & { navigation: Navigation };

export const ClassInstanceCardDataLayer = ({ navigation, ...props }: ClassInstanceCardDataLayerProps) => {
  const { endTime, format, id, status } = props;
  const route = useRoute();
  const isPast = useIsPast(endTime);
  const isSummary = route.name === "InstructorLiveStreamCompleted";
  const params = { id };
  const onView = generateGoToRoute({ navigation, params, route, routeName: "EventProfile" });
  const onOpenSummary = generateGoToRoute({
    navigation,
    params: { classId: id },
    route,
    routeName: "InstructorLiveStreamCompleted",
  });
  const onManage = generateGoToRoute({ navigation, params, route, routeName: "InstructorEventProfile" });
  const onEdit = generateGoToRoute({ navigation, params, routeName: "UpdateClassSchedule" });
  const canEdit = format !== "IN_PERSON" || !isPast;
  const onOpenFinished = isSummary ? onView : onOpenSummary;
  return (
    <ClassInstanceCard
      {...props}
      links={
        isSummary
          ? [
              { label: "View Class", onPress: onView },
              ...(canEdit ? [{ label: "Edit", onPress: onEdit }] : []),
            ]
          : []
      }
      onPress={status === "AFTER" ? onOpenFinished : onManage}
    />
  );
};
