import type { SecureStorageService } from "./types";

const items = new Map<string, string>();

export const secureStorage: SecureStorageService = {
  getItem: async (name) => items.get(name) ?? null,
  setItem: async (name, value) => {
    items.set(name, value);
  },
  removeItem: async (name) => {
    items.delete(name);
  },
};
