export { getTheme, mapStateToProps, withTheme } from "./withTheme";
