import type { SegmentChoice } from '@/themes/selectTheme'
import type { DeepLinkTarget } from '@/core/navigation/deepLinks'

export type LanguageCode = 'en' | 'ar'

export const Language = { English: 'en', Arabic: 'ar' } as const
export const OS = { Android: 'android', IOS: 'ios' } as const
export const Env = { DEV: 'dev', UAT: 'uat', PROD: 'prod' } as const
export const COUNTRY = { AE: 'AE', QA: 'QA', BH: 'BH', EG: 'EG', KW: 'KW' } as const
export const APP_ID = { VELMORAUAE: 'VELMORA_UAE', OZA: 'OZA' } as const

export const SessionValidationState = {
  SESSSION_VALID: 'SESSSION_VALID',
  SESSION_NOT_VALID: 'SESSION_NOT_VALID',
  SESSION_IN_BACKGROUND: 'SESSION_IN_BACKGROUND',
} as const
export type SessionValidationState = (typeof SessionValidationState)[keyof typeof SessionValidationState]

export const selectTheme = (payload: SegmentChoice) => ({ type: 'SELECT_THEME', payload }) as const
/** Shows an applicant the brand they apply for. The phone's own theme is restored when the application ends. */
export const showBrand = (payload: SegmentChoice) => ({ type: 'SHOW_BRAND', payload }) as const
export const setFirstTime = (firstTime: boolean) => ({ type: 'SET_FIRST_TIME', firstTime }) as const
export const selectLanguage = (lang: LanguageCode) => ({ type: 'SELECT_LANGUAGE', lang }) as const
export const clearRestore = () => ({ type: 'CLEAR_RESTORE' }) as const
export const setBiometric = (biometric: string) => ({ type: 'SET_BIOMETRIC', biometric }) as const
export const clearBiometric = () => ({ type: 'CLEAR_BIOMETRIC' }) as const
export const setNotificationPermissionVisibility = () => ({ type: 'SET_NOTIFICATION_PERMISSION_DISPLAY' }) as const
export const setInitialUrl = (payload: string) => ({ type: 'SET_DEEPLINK_URL', payload }) as const
export const setDeepLinkObj = (payload: DeepLinkTarget) => ({ type: 'SET_DEEPLINK_OBJ', payload }) as const
export const clearDeepLinkObj = () => ({ type: 'CLEAR_DEEP_LINK_OBJ' }) as const
export const requestQuickBalance = () => ({ type: 'REQUEST_QUICK_BALANCE' }) as const
export const clearRequestQuickBalance = () => ({ type: 'CLEAR_REQUEST_QUICK_BALANCE' }) as const

/** The sign-in animation of the customer's segment and when it was fetched. */
type SigninLoader = { loaderData: unknown; fetchDataTime: number }
export const setSigninLoader = (data: SigninLoader) => ({ type: 'SET_SIGNIN_LOADER', data }) as const
export const clearSigninLoader = () => ({ type: 'CLEAR_SIGNIN_LOADER' }) as const

export const checkAppUpdate = () => ({ type: 'CHECK_APP_UPDATE' }) as const
export const requestiOsAppTrackingPermission = () => ({ type: 'REQUEST_APP_TRACKING_PERMISSION' }) as const
export const fetchLoaderAsPerSegment = () => ({ type: 'LOADER_AS_PER_SEGMENT' }) as const
export const setUserProperties = () => ({ type: 'SET_USER_PROPERTIES' }) as const
export const firebaseServices = () => ({ type: 'ENABLE_FIREBASE_SERVICES' }) as const
export const moEngageServices = () => ({ type: 'ENABLE_MOENGAGE_SERVICES' }) as const
export const firebaseTokenListener = () => ({ type: 'SET_FIREBASE_TOKEN_REFRESH' }) as const
export const firebaseMessageListener = () => ({ type: 'LISTEN_PUSH_MESSAGES' }) as const
export const adjustServices = () => ({ type: 'ENABLE_ADJUST_SERVICES' }) as const
export const unDoAdjust = () => ({ type: 'UNDO_ADJUST' }) as const
export const appsflyerServices = () => ({ type: 'ENABLE_APPSFLYER_SERVICES' }) as const
export const AppDService = () => ({ type: 'ENABLE_APPD' }) as const

/** Stores when the customer was last asked for an app store review. */
export const registerInAppReview = (reviewDate: number) =>
  ({ type: 'SET_IN_APP_REVIEW', payload: { reviewDate } }) as const
