import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { signatureRoutes } from './routes'
import DrawSignature from './screens/DrawSignature'
import PhotoIntro from './screens/PhotoIntro'
import ErrorScreen from './screens/SignatureErrorScreen'
import SignatureExist from './screens/SignatureExist'
import FirstScreen from './screens/SignatureFirstScreen'
import IntroScreen from './screens/SignatureIntroScreen'
import SuccessScreen from './screens/SignatureSuccessScreen'
import SignatureView from './screens/SignatureView'
import TakePhotoScreen from './screens/TakePhotoScreen'
import UnderProcessScreen from './screens/UnderProcessScreen'

export default stack(signatureRoutes, {
  [names.ROUTE_SIGNATURE_CPATURE_FIRST_SCREEN]: FirstScreen,
  [names.ROUTE_SIGNATURE_CPATURE_INTRO_SCREEN]: IntroScreen,
  [names.ROUTE_SIGNATURE_CPATURE_DRAW_SIGNATURE]: DrawSignature,
  [names.ROUTE_SIGNATURE_CPATURE_VIEW_SIGNATURE]: SignatureView,
  [names.ROUTE_SIGNATURE_CPATURE_PHOTO_INTRO]: PhotoIntro,
  [names.ROUTE_SIGNATURE_CPATURE_TAKE_PHOTO]: TakePhotoScreen,
  [names.ROUTE_SIGNATURE_CPATURE_UNDER_PROCESS]: UnderProcessScreen,
  [names.ROUTE_SIGNATURE_CPATURE_SIGN_EXIST]: SignatureExist,
  [names.ROUTE_SIGNATURE_CPATURE_SUCCESS]: SuccessScreen,
  [names.ROUTE_SIGNATURE_CPATURE_FAILED]: ErrorScreen,
})
