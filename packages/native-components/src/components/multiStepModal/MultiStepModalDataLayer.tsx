import { useWidth } from "@quorvale/hooks";
import type { ParamListBase } from "@react-navigation/native";
import { withTheme } from "../../hooks/withTheme";
import { type MultiStepModalProps, MultiStepModalView } from "./MultiStepModal";
import { BREAKPOINTS } from "./MultiStepModal.utils";

const MultiStepModal = withTheme(MultiStepModalView);

/** A flow of a few steps in a window of its own. Each time it shows, it starts from the first one. */
export const MultiStepModalDataLayer = <Steps extends ParamListBase>(props: MultiStepModalProps<Steps>) => {
  const { breakpoint } = useWidth({ breakpoints: BREAKPOINTS });
  return <MultiStepModal {...(props as MultiStepModalProps<ParamListBase>)} breakpoint={breakpoint} />;
};
