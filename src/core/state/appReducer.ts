import { buildConfig } from '@/core/config/buildConfig'
import type { DeepLinkTarget } from '@/core/navigation/deepLinks'
import type { SegmentChoice } from '@/themes/selectTheme'
import type * as actions from './appActions'
import { type LanguageCode, SessionValidationState } from './appActions'
import { combineReducers } from './combineReducers'
import type { applicationEnded } from './globalActions'
import { watchReducer } from './wristWatchState'

type AppSetup = {
  lang: LanguageCode | ''
  selected: boolean
  /** "NA" until the flag has been read from secure storage. */
  firstTime: boolean | 'NA'
  userSegments: string
  countryCode: string
  userType: string
  /** The phone's own theme, while an applicant sees another brand. */
  ownTheme: SegmentChoice | null
  theme?: string
  isDarkMode: boolean
  biometric: string
  passcode: string
  alias: string
  restore: string
  notificationPermissionToBeDisplayed: boolean
  pushToken: string | null
  deeplinkInitialUrl: string
  deeplinkInitialObj: DeepLinkTarget | null
  quickBalance: boolean
  sessionValid: SessionValidationState
  lottieLoader: unknown
  lastLoaderFetchTime: number | null
}

const initial: AppSetup = {
  lang: '',
  selected: false,
  firstTime: 'NA',
  userSegments: buildConfig.DEFAULT_USER_SEGMENT,
  countryCode: 'AE',
  userType: 'RETAIL',
  ownTheme: null,
  isDarkMode: false,
  biometric: '',
  passcode: '',
  alias: '',
  restore: '',
  notificationPermissionToBeDisplayed: true,
  pushToken: null,
  deeplinkInitialUrl: '',
  deeplinkInitialObj: null,
  quickBalance: false,
  sessionValid: SessionValidationState.SESSION_IN_BACKGROUND,
  lottieLoader: null,
  lastLoaderFetchTime: null,
}

type Creators = typeof actions
type AppAction =
  | ReturnType<typeof applicationEnded>
  | ReturnType<Extract<Creators[keyof Creators], (...args: never[]) => { type: string }>>
  | { type: 'SELECT_DARK_MODE'; isDarkMode: boolean }
  | { type: 'LANGUAGE_SELECTED'; selected: boolean }
  | { type: 'RESTORE'; restore: string }
  | { type: 'SET_PASSCODE'; passcode: string }
  | { type: 'CLEAR_PASSCODE' }
  | { type: 'SET_USER_ALIAS'; userAlias: string }
  | { type: 'NOTIFICATION_REGISTER'; payload: string }
  | { type: 'SESSION_FAILURE' }
  | { type: 'VALIDATED_SESSION' }
  | { type: 'CLEAR_VALIDATED_SESSION' }

const themeOf = ({ userSegments, userType, countryCode }: AppSetup) => ({ userSegments, userType, countryCode })

function changesOf(action: AppAction, state: AppSetup): Partial<AppSetup> | undefined {
  switch (action.type) {
    case 'SELECT_THEME':
      return { ...action.payload, ownTheme: null }
    case 'SHOW_BRAND':
      return { ...action.payload, ownTheme: state.ownTheme ?? themeOf(state) }
    case 'APPLICATION_ENDED':
      return state.ownTheme ? { ...state.ownTheme, ownTheme: null } : undefined
    case 'SET_FIRST_TIME':
      return { firstTime: action.firstTime }
    case 'SELECT_DARK_MODE':
      return { isDarkMode: action.isDarkMode }
    case 'SELECT_LANGUAGE':
      return { lang: action.lang, selected: true }
    case 'LANGUAGE_SELECTED':
      return { selected: action.selected }
    case 'RESTORE':
      return { restore: action.restore }
    case 'CLEAR_RESTORE':
      return { restore: '' }
    case 'SET_BIOMETRIC':
      return { biometric: action.biometric }
    case 'CLEAR_BIOMETRIC':
      return { biometric: '' }
    case 'SET_PASSCODE':
      return { passcode: action.passcode }
    case 'CLEAR_PASSCODE':
      return { passcode: '' }
    case 'SET_USER_ALIAS':
      return { alias: action.userAlias }
    case 'SET_NOTIFICATION_PERMISSION_DISPLAY':
      return { notificationPermissionToBeDisplayed: false }
    case 'NOTIFICATION_REGISTER':
      return { pushToken: action.payload }
    case 'SET_DEEPLINK_URL':
      return { deeplinkInitialUrl: action.payload }
    case 'SET_DEEPLINK_OBJ':
      return { deeplinkInitialObj: action.payload }
    case 'CLEAR_DEEP_LINK_OBJ':
      return { deeplinkInitialObj: null }
    case 'REQUEST_QUICK_BALANCE':
      return { quickBalance: true }
    case 'CLEAR_REQUEST_QUICK_BALANCE':
      return { quickBalance: false }
    case 'VALIDATED_SESSION':
      return { sessionValid: SessionValidationState.SESSSION_VALID }
    case 'SESSION_FAILURE':
      return { sessionValid: SessionValidationState.SESSION_NOT_VALID }
    case 'CLEAR_VALIDATED_SESSION':
      return { sessionValid: SessionValidationState.SESSION_IN_BACKGROUND }
    case 'SET_SIGNIN_LOADER':
      return { lottieLoader: action.data.loaderData, lastLoaderFetchTime: action.data.fetchDataTime }
    case 'CLEAR_SIGNIN_LOADER':
      return { lottieLoader: null, lastLoaderFetchTime: null }
    default:
      return undefined
  }
}

export function setupReducer(state = initial, action: AppAction): AppSetup {
  const changes = changesOf(action, state)
  return changes ? { ...state, ...changes } : state
}

type Review = { reviewDate: number | null }

const inAppReview = (state: Review = { reviewDate: null }, action: { type: string; payload?: Partial<Review> }) =>
  action.type === 'SET_IN_APP_REVIEW' ? { ...state, ...action.payload } : state

/** The only persisted slice. It survives restarts and sign-outs. */
export const appReducer = combineReducers({ setup: setupReducer, watch: watchReducer, inAppReview })

export type AppState = ReturnType<typeof appReducer>
