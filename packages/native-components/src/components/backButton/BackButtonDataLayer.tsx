import { NavigationContext } from "@react-navigation/native";
import { use } from "react";
import { navigationRef } from "../../utilities/navigation";
import { BackButton, type BackButtonProps } from "./BackButton";

export const BackButtonDataLayer = (props: BackButtonProps) => {
  // The `navigation` object of the surrounding screen. Modals outside the navigator have none, so there the button uses the
  // navigation of the whole app.
  const ownNavigation = use(NavigationContext);
  return <BackButton {...props} navigation={props.navigation ?? ownNavigation ?? navigationRef.current} />;
};
