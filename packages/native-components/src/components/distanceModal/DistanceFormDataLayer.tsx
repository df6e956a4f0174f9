/*
 * Keeps the distance being edited in local state and writes it to the route parameters when the
 * user applies it.
 */
import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useState } from "react";
import { useLocationGate } from "../../hooks/useLocationGate";
import type { RouteParams } from "../../routes";
import { setParams } from "../../utilities/navigation";
import { DistanceForm } from "./DistanceForm";
import { DISTANCES } from "./DistanceModal.utils";

export const DistanceFormDataLayer = ({ onHide }: { onHide: () => void }) => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, "Events" | "Instructors" | "Venues">>();
  // The route parameter only seeds the state at mount. Later changes to it don't reach a form that
  // is already open.
  const [distance, setDistance] = useState(params?.distance ?? DISTANCES[0]);
  const requireLocation = useLocationGate();
  const onApply = () => {
    onHide();
    setParams({ navigation, params: { distance } });
    // The distance is stored first, without waiting. The filter itself is turned on in the
    // callback, so it stays as it was unless the location gate runs that callback.
    requireLocation(() => setParams({ navigation, params: { isDistanceOn: true } }));
  };
  return <DistanceForm distance={distance} onApply={onApply} setDistance={setDistance} />;
};
