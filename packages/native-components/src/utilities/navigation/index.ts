export {
  generateCheckAuthentication,
  getReturnParams,
  leaveSignIn,
  offerNewLogin,
} from "./authentication";
export {
  type CurrentRoute,
  generateBack,
  generateDangerousGoToRoute,
  generateGoToRoute,
  generateHandBack,
  generateNavigate,
  generatePop,
  generateReset,
  generateSetParamByValue,
  generateSetParams,
  getHome,
  goBack,
  goForward,
  type Navigation,
  navigationRef,
} from "./navigation";
