import { loadView } from "../views";
import type { CameraViewProps } from "./types";

export type { CameraHandle } from "./types";

export const CameraView = loadView<CameraViewProps>(async () => (await import("./PhoneCamera")).PhoneCamera);
