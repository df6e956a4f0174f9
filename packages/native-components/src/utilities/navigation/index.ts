export {
  generateCheckAuthentication,
  getReturnParams,
  navigateAfterSignIn,
  promptLoginAgain,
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
