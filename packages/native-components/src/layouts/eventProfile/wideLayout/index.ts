export { WideLayout } from "./WideLayout";
