import {
  NavigationContext,
  type NavigationState,
  useIsFocused,
  useNavigationState,
} from "@react-navigation/native";
import { use } from "react";
import { useAftermath } from "../../hooks/useAftermath";
import { isRouteName, routes } from "../../routes";
import { Overlay } from "../overlay";

/** Whether the page on top is where a way back ends: the first one, or a form with what was typed there. */
const getIsEnd = ({ index, routes: open }: NavigationState): boolean => {
  const name = open[index]?.name;
  return index === 0 || (isRouteName(name) && Boolean(routes[name].hasPickers));
};

const PageHeaderCover = () => {
  const isEnd = useNavigationState(getIsEnd);
  return useAftermath(!useIsFocused()) && isEnd && <Overlay />;
};

/**
 * What leaves a page stands in its header, and so does that of the page below: whoever taps it twice would leave a form
 * together with its picker. The page that goes needs the cover as well, as it takes taps until it is out of sight. Elsewhere a
 * second tap goes back one more page, and is meant.
 */
export const HeaderCover = () => use(NavigationContext) && <PageHeaderCover />;
