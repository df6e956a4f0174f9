import { useWidth } from "@quorvale/hooks";
import type { ParamListBase } from "@react-navigation/native";
import { BREAKPOINTS } from "../../utilities/platform";
import { MultiStepModal, type MultiStepModalProps } from "./MultiStepModal";

/** A flow of a few steps in a window of its own. Each time it shows, it starts from the first one. */
export const MultiStepModalDataLayer = <Steps extends ParamListBase>(props: MultiStepModalProps<Steps>) => {
  const { breakpoint } = useWidth({ breakpoints: BREAKPOINTS });
  return <MultiStepModal {...(props as MultiStepModalProps<ParamListBase>)} breakpoint={breakpoint} />;
};
