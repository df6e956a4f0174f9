export { getTheme, mapStateToProps, useTheme } from "./useTheme";
export { useThemeStyles } from "./useThemeStyles";
