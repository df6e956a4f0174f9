export { AppNavigatorDataLayer as AppNavigator } from "./AppNavigatorDataLayer";
