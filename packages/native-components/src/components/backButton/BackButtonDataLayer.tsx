import { NavigationContext } from "@react-navigation/native";
import { use } from "react";
import { navigationRef } from "../../utilities/navigation";
import { BackButton, type BackButtonProps } from "./BackButton";

export const BackButtonDataLayer = (props: BackButtonProps) => {
  // That of the screen it stands on. Only a window above all screens has none.
  const ownNavigation = use(NavigationContext);
  return <BackButton {...props} navigation={props.navigation ?? ownNavigation ?? navigationRef.current} />;
};
