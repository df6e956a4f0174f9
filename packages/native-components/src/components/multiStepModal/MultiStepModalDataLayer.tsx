import { useWidth } from "@quorvale/hooks";
import type { ParamListBase } from "@react-navigation/native";
import { BREAKPOINTS } from "../../utilities/platform";
import { MultiStepModal, type MultiStepModalProps } from "./MultiStepModal";

/** A modal with several steps. Each time the modal opens, it starts from the beginning. */
export const MultiStepModalDataLayer = <Steps extends ParamListBase>(props: MultiStepModalProps<Steps>) => {
  const { breakpoint } = useWidth({ breakpoints: BREAKPOINTS });
  return <MultiStepModal {...(props as MultiStepModalProps<ParamListBase>)} breakpoint={breakpoint} />;
};
