import {
  ActionSheetProvider as LibraryProvider,
  useActionSheet as useLibraryActionSheet,
} from "@expo/react-native-action-sheet";
import type { ActionSheetProviderComponent, UseActionSheet } from "./types";

export type { ActionSheetOptions, ActionSheets } from "./types";

export const ActionSheetProvider: ActionSheetProviderComponent = LibraryProvider;

export const useActionSheet: UseActionSheet = useLibraryActionSheet;
