import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useState } from "react";
import { useLocationGate } from "../../hooks/useLocationGate";
import type { RouteParams } from "../../routes";
import { generateSetParams } from "../../utilities/navigation";
import { DistanceForm } from "./DistanceForm";
import { DISTANCES } from "./DistanceModal.utils";

export const DistanceFormDataLayer = ({ onHide }: { onHide: () => void }) => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, "Events" | "Instructors" | "Venues">>();
  const [distance, setDistance] = useState(params?.distance ?? DISTANCES[0]);
  const requireLocation = useLocationGate();
  const onApply = () => {
    onHide();
    generateSetParams({ navigation, params: { distance } })();
    requireLocation(generateSetParams({ navigation, params: { isDistanceOn: true } }));
  };
  return <DistanceForm distance={distance} onApply={onApply} setDistance={setDistance} />;
};
