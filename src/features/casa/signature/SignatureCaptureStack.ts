import {
  ROUTE_SIGNATURE_CPATURE_DRAW_SIGNATURE,
  ROUTE_SIGNATURE_CPATURE_FAILED,
  ROUTE_SIGNATURE_CPATURE_FIRST_SCREEN,
  ROUTE_SIGNATURE_CPATURE_INTRO_SCREEN,
  ROUTE_SIGNATURE_CPATURE_PHOTO_INTRO,
  ROUTE_SIGNATURE_CPATURE_SIGN_EXIST,
  ROUTE_SIGNATURE_CPATURE_SUCCESS,
  ROUTE_SIGNATURE_CPATURE_TAKE_PHOTO,
  ROUTE_SIGNATURE_CPATURE_UNDER_PROCESS,
  ROUTE_SIGNATURE_CPATURE_VIEW_SIGNATURE,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { DrawSignature, IntroScreen, PhotoIntro, SignatureView, TakePhotoScreen } from './captureScreens'
import { signatureRoutes } from './routes'
import { ErrorScreen, FirstScreen, SignatureExist, SuccessScreen, UnderProcessScreen } from './statusScreens'

export default stack(signatureRoutes, {
  [ROUTE_SIGNATURE_CPATURE_FIRST_SCREEN]: FirstScreen,
  [ROUTE_SIGNATURE_CPATURE_INTRO_SCREEN]: IntroScreen,
  [ROUTE_SIGNATURE_CPATURE_DRAW_SIGNATURE]: DrawSignature,
  [ROUTE_SIGNATURE_CPATURE_VIEW_SIGNATURE]: SignatureView,
  [ROUTE_SIGNATURE_CPATURE_PHOTO_INTRO]: PhotoIntro,
  [ROUTE_SIGNATURE_CPATURE_TAKE_PHOTO]: TakePhotoScreen,
  [ROUTE_SIGNATURE_CPATURE_UNDER_PROCESS]: UnderProcessScreen,
  [ROUTE_SIGNATURE_CPATURE_SIGN_EXIST]: SignatureExist,
  [ROUTE_SIGNATURE_CPATURE_SUCCESS]: SuccessScreen,
  [ROUTE_SIGNATURE_CPATURE_FAILED]: ErrorScreen,
})
