import { getSimulatedPhone } from "../simulator";
import { createLazyView } from "../views";
import type { CameraViewProps } from "./types";

export type { CameraHandle } from "./types";

export const CameraView = createLazyView<CameraViewProps>(() =>
  getSimulatedPhone("Camera").then(
    async () => (await import("./SimulatedCamera")).SimulatedCamera,
    async (reason: Error) => (await import("./createUnavailableCamera")).createUnavailableCamera(reason),
  ),
);
