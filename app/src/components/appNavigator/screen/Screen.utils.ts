import type { ScreenProps } from "@quorvale/native-components/src/routes";
import type { ComponentType } from "react";
import { screens } from "../screens";
import { StandIn } from "../standIn";

export const getComponent = ({ route }: Pick<ScreenProps, "route">): ComponentType<ScreenProps> =>
  // Each screen takes the parameters of its own route, and the table gives it no other.
  (screens[route.name] as ComponentType<ScreenProps> | undefined) ?? StandIn;
