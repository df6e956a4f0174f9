import { getInstallationId } from "@quorvale/device";
import { version } from "../../../package.json";
import { AppClient } from "../../graphql";
import { isIos, isWeb } from "../../utilities/platform";

export const updateDeviceId = ({ setDeviceId }: { setDeviceId: (id: string) => void }): void => {
  getInstallationId().then(setDeviceId, () => setDeviceId(""));
};

type Options = { authToken: string | null; baseUrl: string; deviceId: string | null };

export const createClient = ({ authToken, baseUrl, deviceId }: Options): AppClient =>
  new AppClient({
    authToken,
    baseUrl,
    clientAwareness: { name: isWeb ? "web-app" : "app", version },
    headers: { devicePlatform: isIos ? "ios" : "android", ...(deviceId && { deviceId }) },
  });
