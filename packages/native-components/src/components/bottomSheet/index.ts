export { BottomSheet } from "./BottomSheet";
