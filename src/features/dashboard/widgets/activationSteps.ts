import type { ComponentType } from 'react'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { CheckIcon, GiftIcon, ShieldIcon, DocumentIcon, HelpIcon } from '@/core/components/icons/drawings'
import { DateFormat, daysUntil, getFormattedDate, type DateInput } from '@/core/utils/dates'
import type { KeyIn, Translate } from '@/core/i18n/textKeys'
import { buildConfig } from '@/core/config/buildConfig'
import { ROUTE_ACTIVATION_QUESTIONS, ROUTE_SUBMIT_DOCS_CHECK_ACCOUNT_ACTIVATION } from '@/core/navigation/routeNames'
import type { FreeRoute } from '@/core/navigation/screenProps'

/** The tracker's step for each state of a new account. */
export const Steps = {
  PENDING_FULFILLMENT: 'STEP_1',
  EFR_SUBMIT_DOCS: 'DOCUMENTS',
  PENDING_WITH_BPM: 'STEP_2',
  EFR_STP_FULFILLMENT: 'STEP_2',
  CUSTOMER_CLARIFICATION: 'QUESTIONS',
  ACTIVATED: 'STEP_3',
} as const

type AccountActivationState = keyof typeof Steps
type Step = (typeof Steps)[AccountActivationState]

export type TrackerStep = {
  /** 1 to 3 */
  progress: number
  illustration: ComponentType<DrawingProps>
  statusLabel: string
  statusText: string
  dialogMessage: string
  /** The journey for submitting what the bank is waiting for. */
  cta?: FreeRoute
}

export function trackerSteps(step: Step, t: Translate): TrackerStep {
  const text = (key: KeyIn<'accountActivation'>) => t(`accountActivation.${key}`)
  const steps: Record<Step, TrackerStep> = {
    STEP_1: {
      progress: 1,
      illustration: GiftIcon,
      statusLabel: text('welcomeKitDelivery'),
      statusText: '',
      dialogMessage: text('startUsingInfoAnswer1'),
    },
    DOCUMENTS: {
      progress: 1,
      illustration: DocumentIcon,
      statusLabel: text('submitDocument'),
      statusText: '',
      dialogMessage: text('submitDocumentText'),
      cta: ROUTE_SUBMIT_DOCS_CHECK_ACCOUNT_ACTIVATION,
    },
    QUESTIONS: {
      progress: 2,
      illustration: HelpIcon,
      statusLabel: text('shareInformation'),
      statusText: '',
      dialogMessage: text('shareInformationText'),
      cta: ROUTE_ACTIVATION_QUESTIONS,
    },
    STEP_2: {
      progress: 2,
      illustration: ShieldIcon,
      statusLabel: text('accountActivation'),
      statusText: text('inProgress'),
      dialogMessage: text('startUsingInfoAnswer2'),
    },
    STEP_3: {
      progress: 3,
      illustration: CheckIcon,
      statusLabel: text('activated'),
      statusText: text('startUsing'),
      dialogMessage: '',
    },
  }
  return steps[step]
}

/** The digital brand's tracker doesn't show these states. */
const notInOza = ['PENDING_FULFILLMENT', 'EFR_STP_FULFILLMENT']

/** The day of the courier's visit, with the time if it is known. Gold customers see only the day. '' for a past day. */
const visitOn = (date: DateInput, isGold: boolean) =>
  daysUntil(date) < 0
    ? ''
    : getFormattedDate(
        date,
        isGold ? 'DD MMM YYYY' : hasTime(date) ? DateFormat.DD_MM_YYYY_HH_MM_A : DateFormat.DD_MM_YYYY,
      )

const hasTime = (date: DateInput) => typeof date !== 'string' || /\d:\d\d/.test(date)

/** The step for an account's state. Undefined if the tracker doesn't show that state. */
export function getTrackerStatus(
  state: string | undefined,
  date: DateInput,
  t: Translate,
  { isGold = false, isOza = false } = {},
): TrackerStep | undefined {
  if (!state || !Object.hasOwn(Steps, state) || (isOza && notInOza.includes(state))) return undefined
  const step = trackerSteps(Steps[state as AccountActivationState], t)
  return state === 'PENDING_FULFILLMENT' ? { ...step, statusText: visitOn(date, isGold) } : step
}

/** The names of the three steps. The first is the delivery of a card, or the submission of the customer's documents. */
export const stepNames = (state: string | undefined, isOza: boolean) =>
  [
    isOza || state === 'EFR_SUBMIT_DOCS' ? 'submitDocument' : 'cardDelivery',
    'accountActivation',
    'accountActive',
  ] as const

/**
 * Whether a new customer's first card may not have been delivered yet. The delivery is the first step of an opening.
 * The digital brand doesn't track it, so there the card may be missing until the account is active.
 */
export function mayAwaitCard(state = '', isOza: boolean) {
  if (isOza) return state !== 'ACTIVATED' && Object.hasOwn(Steps, state)
  return state === 'PENDING_FULFILLMENT' || state === 'EFR_SUBMIT_DOCS'
}

export const courierPhoneOf = (courierCode = '') =>
  new Map([
    ['JMBR', buildConfig.COURIER_PHONE_JMBR],
    ['FETCHER', buildConfig.COURIER_PHONE_FETCHER],
  ]).get(courierCode)
