import { NavigationContext } from "@react-navigation/native";
import { use } from "react";
import { navigationRef } from "../../utilities/navigation";
import { BackButton, type BackButtonProps } from "./BackButton";

export const BackButtonDataLayer = (props: BackButtonProps) => {
  // A modal outside the navigator has no `navigation` of its own. There, the button uses that of the whole
  // app.
  const ownNavigation = use(NavigationContext);
  return <BackButton {...props} navigation={props.navigation ?? ownNavigation ?? navigationRef.current} />;
};
