import { platform } from "@quorvale/device";
import { AppClient } from "@quorvale/native-components/src/graphql";
import { version } from "../../package.json";

type Options = {
  authToken: string | null;
  baseUrl: string;
  firebaseToken: string;
  onUnauthorized: () => void;
};

export const createClient = ({ firebaseToken, ...options }: Options): AppClient =>
  new AppClient({
    ...options,
    clientAwareness: { name: "app", version },
    headers: { devicePlatform: platform === "ios" ? "ios" : "android", firebaseToken },
  });
