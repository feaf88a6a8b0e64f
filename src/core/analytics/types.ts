/** The services that events go to. */
export const AnalyticsProvider = {
  ADJUST: 'adjust',
  APPSFLYER: 'appsflyer',
  FIREBASE: 'firebase',
  /** Google Analytics for Firebase */
  GA: 'googleAnalytics',
  MOENGAGE: 'moengage',
} as const
export type AnalyticsProvider = (typeof AnalyticsProvider)[keyof typeof AnalyticsProvider]

export const AnalyticEventType = {
  SCREEN_NAVIGATION: 'SCREEN_NAVIGATION',
  CLICK_ACTION: 'CLICK_ACTION',
  JOURNEY_INITIATION: 'JOURNEY_INITIATION',
  ERROR: 'ERROR',
  GENERIC: 'GENERIC',
} as const
export type AnalyticEventType = (typeof AnalyticEventType)[keyof typeof AnalyticEventType]

/** The journeys whose events have parameters. The value is the first word of their route names. */
export const JourneyType = {
  NOT_SET: 'NOT_SET',
  VEVO: 'vevo',
  INSURANCE_ONBOARDING: 'insuranceonboarding',
  CARDS: 'cards',
  BASIC_SAVINGS: 'basicsavings',
  EFR_ONBOARDING: 'efronboarding',
  KYC: 'kyc',
  LOANS: 'loans',
  NRI_ONBARDING: 'nribank',
} as const
export type JourneyType = (typeof JourneyType)[keyof typeof JourneyType]

export const AnalyticsClickAction = {
  NEXT: 'Next',
  SUBMIT: 'Submit',
  BACK: 'Back',
  CONTINUE: 'Continue',
  CANCEL: 'Cancel',
  SKIP: 'Skip',
  STARTED: 'Started',
} as const

type Plain = string | number | boolean | null | undefined
/** The data of an event. A list of records contains the items of a purchase. */
export type EventData = Record<string, Plain | Record<string, Plain>[]>
export type UserProperties = Record<string, string>

export type AnalyticsEvent = {
  /** from a screen the bare name (a route, a click code), in a finished record the service's own name */
  eventName?: string
  eventData?: EventData
  userProperties?: UserProperties
  /** from a screen all services that get the event, in a finished record only one */
  providers?: AnalyticsProvider[]
}

/** An event for the install-attribution services. */
export type AttributionRequest = {
  adjustEventName?: string
  /** the event's token in Adjust */
  adjustEventCode?: string
  adjustEventData?: EventData
  fireAppsFlyerEvent?: boolean
}

/** The error type of failures in external SDKs. */
export const SDK_ERROR = 'SDK_ERROR'
/** Google Analytics' name of a purchase. */
export const ECOMMERCE_CODE = 'ecommerce_purchase'
