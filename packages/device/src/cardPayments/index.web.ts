import { settings } from "../settings";
import { loadView } from "../views";
import { loadSimulatedView } from "../views/simulated";
import type { CardFieldProps } from "./types";

export type { CardFieldHandle, CardFieldProps } from "./types";

export const CardField = settings.STRIPE_KEY
  ? loadView<CardFieldProps>(async () => (await import("./BrowserCardField")).loadCardField())
  : loadSimulatedView<CardFieldProps>(
      "Card payment",
      async () => (await import("./SimulatedCardField")).SimulatedCardField,
    );
