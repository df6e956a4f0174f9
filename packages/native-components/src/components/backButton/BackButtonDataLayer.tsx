import { navigationRef } from "../../utilities/navigation";
import { BackButton, type BackButtonProps } from "./BackButton";

export const BackButtonDataLayer = (props: BackButtonProps) => (
  <BackButton {...props} navigation={props.navigation ?? navigationRef.current} />
);
