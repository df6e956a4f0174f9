export { useToday } from "./useToday";
