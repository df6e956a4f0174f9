export {
  generateCheckAuthentication,
  getReturnParams,
  navigateAfterSignIn,
  promptLogin,
} from "./authentication";
export {
  type CurrentRoute,
  generateBack,
  generateDangerousGoToRoute,
  generateGoToRoute,
  generateNavigate,
  generatePop,
  generateReset,
  generateReturnWithParams,
  generateSetParamByValue,
  generateSetParams,
  getHomeRouteName,
  goBack,
  goForward,
  type Navigation,
  navigationRef,
} from "./navigation";
