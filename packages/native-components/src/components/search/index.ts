import { withTheme } from "../../hooks/withTheme";
import { SearchView } from "./Search";

export const Search = withTheme(SearchView);
