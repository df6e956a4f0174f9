export {
  finishSignIn,
  generateCheckAuthentication,
  getReturnParams,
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
  getHome,
  goBack,
  goForward,
  type Navigation,
  navigationRef,
} from "./navigation";
