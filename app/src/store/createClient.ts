import { platform } from "@quorvale/device";
import { AppClient } from "@quorvale/native-components/src/graphql";
import { version } from "../../package.json";

type Options = { authToken: string | null; baseUrl: string; firebaseToken: string };

export const createClient = ({ authToken, baseUrl, firebaseToken }: Options): AppClient =>
  new AppClient({
    authToken,
    baseUrl,
    clientAwareness: { name: "app", version },
    headers: { devicePlatform: platform === "ios" ? "ios" : "android", firebaseToken },
  });
