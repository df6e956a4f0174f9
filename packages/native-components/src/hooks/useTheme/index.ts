export { getTheme, mapStateToProps, useTheme } from "./useTheme";
