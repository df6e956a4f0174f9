import type { ScreenProps } from "../../routes";
import { Events } from "./Events";
import { useClassFeed } from "./useClassFeed";

export const EventsDataLayer = ({ getGeoLocation, navigation, route }: ScreenProps<"Events">) => {
  const params = route.params ?? {};
  return <Events {...useClassFeed({ getGeoLocation, params })} navigation={navigation} params={params} />;
};
