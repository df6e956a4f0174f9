import { getSimulatedPhone } from "../simulator";
import { loadView } from "../views";
import type { CameraViewProps } from "./types";

export type { CameraHandle } from "./types";

export const CameraView = loadView<CameraViewProps>(() =>
  getSimulatedPhone("Camera").then(
    async () => (await import("./SimulatedCamera")).SimulatedCamera,
    async (reason: Error) => (await import("./createUnavailableCamera")).createUnavailableCamera(reason),
  ),
);
