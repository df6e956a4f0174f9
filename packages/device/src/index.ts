export * from "./alerts";
export * from "./clipboard";
export * from "./location";
export * from "./permissions/types";
export * from "./platform";
export * from "./settings";
