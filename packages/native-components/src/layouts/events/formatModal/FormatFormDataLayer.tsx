/*
 * Keeps a draft of the format while the form is open and passes it on with `setParams` only when
 * the user applies it.
 */
import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useState } from "react";
import type { RouteParams } from "../../../routes";
import { setParams } from "../../../utilities/navigation";
import type { EventsParams } from "../Events.utils";
import { FormatForm } from "./FormatForm";

export const FormatFormDataLayer = ({ onHide }: { onHide: () => void }) => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, "Events">>();
  // The route is read on the first render only. Null becomes undefined, which matches the form's
  // last choice.
  const [format, setFormat] = useState<EventsParams["format"]>(params?.format ?? undefined);
  const onApply = () => {
    setParams({ navigation, params: { format, isFormatOn: true } });
    onHide();
  };
  return <FormatForm format={format} onApply={onApply} setFormat={setFormat} />;
};
