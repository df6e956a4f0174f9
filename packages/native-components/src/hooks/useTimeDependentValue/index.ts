export { useTimeDependentValue } from "./useTimeDependentValue";
