import { NavigationContext, useIsFocused } from "@react-navigation/native";
import { use } from "react";
import { useAftermath } from "../../hooks/useAftermath";
import { Overlay } from "../overlay";

const PageHeaderCover = () => useAftermath(!useIsFocused()) && <Overlay />;

/**
 * What leaves a page stands in its header, and so does that of the page below: whoever taps it twice would leave a form
 * together with its picker.
 */
export const HeaderCover = () => use(NavigationContext) && <PageHeaderCover />;
