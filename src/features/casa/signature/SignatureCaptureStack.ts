/*
 * Connects the route names of the signature journey to the components that draw them. The routes
 * module loads this one on demand, so the screens and their texts are fetched when the journey is
 * first needed. The texts import is there for its side effect and has to stay although no name is
 * taken from it.
 */
import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { signatureRoutes } from './routes'
import DrawSignature from './screens/DrawSignature'
import PhotoIntro from './screens/PhotoIntro'
import SignatureExist from './screens/SignatureExist'
import SignatureFailedScreen from './screens/SignatureFailedScreen'
import SignatureFirstScreen from './screens/SignatureFirstScreen'
import SignatureIntroScreen from './screens/SignatureIntroScreen'
import SignatureSuccessScreen from './screens/SignatureSuccessScreen'
import SignatureView from './screens/SignatureView'
import TakePhotoScreen from './screens/TakePhotoScreen'
import UnderProcessScreen from './screens/UnderProcessScreen'

/**
 * Route names must agree with those in signatureRoutes. The stack's own name has no component
 * here, since the routes map it to the first screen.
 */
export default stack(signatureRoutes, {
  [names.ROUTE_SIGNATURE_CPATURE_FIRST_SCREEN]: SignatureFirstScreen,
  [names.ROUTE_SIGNATURE_CPATURE_INTRO_SCREEN]: SignatureIntroScreen,
  [names.ROUTE_SIGNATURE_CPATURE_DRAW_SIGNATURE]: DrawSignature,
  [names.ROUTE_SIGNATURE_CPATURE_VIEW_SIGNATURE]: SignatureView,
  [names.ROUTE_SIGNATURE_CPATURE_PHOTO_INTRO]: PhotoIntro,
  [names.ROUTE_SIGNATURE_CPATURE_TAKE_PHOTO]: TakePhotoScreen,
  [names.ROUTE_SIGNATURE_CPATURE_UNDER_PROCESS]: UnderProcessScreen,
  [names.ROUTE_SIGNATURE_CPATURE_SIGN_EXIST]: SignatureExist,
  [names.ROUTE_SIGNATURE_CPATURE_SUCCESS]: SignatureSuccessScreen,
  [names.ROUTE_SIGNATURE_CPATURE_FAILED]: SignatureFailedScreen,
})
