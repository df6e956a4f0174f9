/*
 * Works out where a press on the card leads and which links it shows, then hands both to
 * `ClassInstanceCard`. The choice depends on the current route, on whether the class is over and
 * on whether it has an `endTime`. The caller's other props pass through, but `navigation` stops
 * here.
 */
import { useRoute } from "@react-navigation/native";
import { useTimeDependentValue } from "../../hooks/useTimeDependentValue";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { isClassOver } from "../../utilities/times";
import { ClassInstanceCard, type ClassInstanceCardProps } from "./ClassInstanceCard";

type ClassInstanceCardDataLayerProps = ClassInstanceCardProps & { navigation: Navigation };

export const ClassInstanceCardDataLayer = ({ navigation, ...props }: ClassInstanceCardDataLayerProps) => {
  const { endTime, format, id, isActive } = props;
  const route = useRoute();
  const isOver = useTimeDependentValue(() => isClassOver(props));
  const isSummary = route.name === "InstructorLiveStreamCompleted";
  // A deleted class can't be edited. It may also have no page any more.
  if (isSummary && isActive === false) return <ClassInstanceCard {...props} links={[]} />;
  const params = { id };
  // A class without an `endTime` has no page yet, because the server is still processing its video.
  const onView =
    endTime == null ? undefined : generateGoToRoute({ navigation, params, route, routeName: "EventProfile" });
  // This route takes the class's ID as `classId`, while the other routes here take it as `id`.
  const onOpenSummary = generateGoToRoute({
    navigation,
    params: { classId: id },
    route,
    routeName: "InstructorLiveStreamCompleted",
  });
  const onManage = generateGoToRoute({ navigation, params, route, routeName: "InstructorEventProfile" });
  const onEdit = generateGoToRoute({ navigation, params, routeName: "UpdateClassSchedule" });
  // An in-person class loses its "Edit" link once it is over. The other formats keep it.
  const canEdit = format !== "IN_PERSON" || !isOver;
  // On the summary screen, a press opens the class page, or the edit screen if `endTime` is
  // missing. On other screens, it opens the summary.
  const onOpenFinished = isSummary ? (onView ?? onEdit) : onOpenSummary;
  return (
    <ClassInstanceCard
      {...props}
      links={
        isSummary
          ? [
              ...(onView ? [{ label: "View Class", onPress: onView }] : []),
              ...(canEdit ? [{ label: "Edit", onPress: onEdit }] : []),
            ]
          : []
      }
      onPress={isOver ? onOpenFinished : onManage}
    />
  );
};
