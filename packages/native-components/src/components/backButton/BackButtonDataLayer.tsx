import { NavigationContext } from "@react-navigation/native";
import { use } from "react";
import { navigationRef } from "../../utilities/navigation";
import { BackButton, type BackButtonProps } from "./BackButton";

export const BackButtonDataLayer = (props: BackButtonProps) => {
  // While the first screen is drawn, which may be any when the app was opened by a link, only that screen knows the stack.
  const ownNavigation = use(NavigationContext);
  return (
    <BackButton {...props} navigation={props.navigation ?? navigationRef.current ?? ownNavigation ?? null} />
  );
};
