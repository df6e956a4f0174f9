import { TurboModuleRegistry } from "react-native";

// An iPhone only notices that a new over-the-air update crashes if the update library's native module was
// loaded before. Otherwise, it would start the same update again and again.
TurboModuleRegistry.get("CodePush");
