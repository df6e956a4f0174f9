import { settings } from "../settings";
import { createLazyView } from "../views";
import { createSimulatedView } from "../views/simulated";
import type { CardFieldProps } from "./types";

export type { CardFieldHandle, CardFieldProps } from "./types";

export const CardField = settings.STRIPE_KEY
  ? createLazyView<CardFieldProps>(async () => (await import("./BrowserCardField")).loadCardField())
  : createSimulatedView<CardFieldProps>(
      "Card payment",
      async () => (await import("./SimulatedCardField")).SimulatedCardField,
    );
