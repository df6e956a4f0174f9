import AsyncStorage from "@react-native-async-storage/async-storage";
import { uuid } from "expo";
import type { GetInstallationId } from "./types";

const KEY = "installationId";

const getOrCreateId = async (): Promise<string> => {
  const stored = await AsyncStorage.getItem(KEY);
  if (stored) return stored;
  const id = uuid.v4();
  await AsyncStorage.setItem(KEY, id);
  return id;
};

let installationId: Promise<string> | undefined;

/**
 * Returns the installation's id. The promise is shared, so that concurrent calls at the first start get the
 * same id.
 */
export const getInstallationId: GetInstallationId = () => {
  installationId ??= getOrCreateId();
  return installationId;
};
