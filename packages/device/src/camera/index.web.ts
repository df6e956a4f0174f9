import { loadSimulatedView } from "../views/simulated";
import type { CameraViewProps } from "./types";

export type { CameraHandle, CameraViewProps } from "./types";

export const CameraView = loadSimulatedView<CameraViewProps>(
  "Camera",
  async () => (await import("./SimulatedCamera")).SimulatedCamera,
);
