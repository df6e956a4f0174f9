import type { ComponentType } from "react";
import { getSimulatedPhone } from "../simulator";
import { createLazyView, type Fallback, type StyledProps } from ".";
import { Notice } from "./Notice";

/**
 * Creates a view of the simulated phone. Outside of the sandbox, a notice says that the service isn't
 * available.
 */
export const createSimulatedView = <Props extends StyledProps>(
  service: string,
  load: () => Promise<ComponentType<Props>>,
  fallback?: Fallback<Props>,
) =>
  createLazyView<Props>(
    () =>
      getSimulatedPhone(service).then(load, (error: Error) => ({ style }) => (
        <Notice style={style} text={error.message} />
      )),
    fallback,
  );
