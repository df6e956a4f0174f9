export { useFavoriteGym } from "./useFavoriteGym";
