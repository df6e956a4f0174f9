import { createLazyView } from "../views";
import type { CameraViewProps } from "./types";

export type { CameraHandle } from "./types";

export const CameraView = createLazyView<CameraViewProps>(
  async () => (await import("./PhoneCamera")).PhoneCamera,
);
