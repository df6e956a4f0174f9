import { NavigationContext } from "@react-navigation/native";
import { use } from "react";
import { navigationRef } from "../../utilities/navigation";
import { BackButton, type BackButtonProps } from "./BackButton";

export const BackButtonDataLayer = (props: BackButtonProps) => {
  // The navigation of the surrounding screen. It's undefined in modals outside the navigator, which use the app's own navigation.
  const ownNavigation = use(NavigationContext);
  return <BackButton {...props} navigation={props.navigation ?? ownNavigation ?? navigationRef.current} />;
};
