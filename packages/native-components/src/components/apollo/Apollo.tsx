import { ApolloProvider } from "@apollo/client/react";
import { type PropsWithChildren, useEffect, useState } from "react";
import { useSelector } from "react-redux";
import type { AppClient } from "../../graphql";
import type { RootState } from "../../reduxStore";
import { isWeb } from "../../utilities/platform";
import { createClient, updateDeviceId } from "./Apollo.utils";

/**
 * Provides the GraphQL client to other apps that use this package. These apps identify the device by its
 * installation id instead of a push token.
 */
export const Apollo = ({ children }: PropsWithChildren) => {
  const authToken = useSelector(({ user }: RootState) => user.authToken);
  const baseUrl = useSelector(({ network }: RootState) => network.baseUrl);
  const [deviceId, setDeviceId] = useState<string | null>(null);
  const [client, setClient] = useState<AppClient | null>(null);

  useEffect(() => {
    if (!isWeb) updateDeviceId({ setDeviceId });
  }, []);
  useEffect(() => {
    if (!isWeb && deviceId === null) return;
    const newClient = createClient({ authToken, baseUrl, deviceId });
    setClient(newClient);
    return () => newClient.stop();
  }, [authToken, baseUrl, deviceId]);

  return client && <ApolloProvider client={client}>{children}</ApolloProvider>;
};
