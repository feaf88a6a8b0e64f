/*
 * Opens the child error screen for a refused step and works out the texts that belong to an error
 * code. The code travels as a route parameter, and codes without a text section of their own fall
 * back to the generic one.
 */
import type { KeyIn, TextKey, Translate } from '@/core/i18n/textKeys'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_PIM_CHILD_ERROR } from '@/core/navigation/routeNames'
import { ERROR_ASTRONAUT_URL } from './pictures'

export const PimChildJourneyErrorCodes = {
  GENERIC_ERROR: 'GENERIC_ERROR',
  REQUEST_MONEY_ERROR: 'REQUEST_MONEY_ERROR',
  CREATE_GOAL_ERROR: 'CREATE_GOAL_ERROR',
  GOAL_TOP_UP_ERROR: 'GOAL_TOP_UP_ERROR',
} as const

/**
 * GENERIC_ERROR and GOAL_TOP_UP_ERROR have no entry, so they get the generic texts. The key type
 * admits undefined, which lets a missing code be looked up without a check.
 */
const sections = new Map<string | undefined, `codes.oza.pim.child.${string}`>([
  [PimChildJourneyErrorCodes.REQUEST_MONEY_ERROR, 'codes.oza.pim.child.requestMoney.error'],
  [PimChildJourneyErrorCodes.CREATE_GOAL_ERROR, 'codes.oza.pim.child.goals.create.error'],
])

export function getPimChildErrorDetails(t: Translate, errorCode?: string) {
  const own = sections.get(errorCode)
  // The sections name their texts differently: own ones use heading and subHeading, the generic
  // one errorMessage and errorDetails. CREATE_GOAL_ERROR thus reads
  // codes.oza.pim.child.goals.create.error.heading. The cast keeps the compiler from checking the
  // joined key, so a section added to the map must have heading, subHeading and buttonLabel.
  const text = (key: KeyIn<'codes.oza.pim.child.genericError'> | KeyIn<'codes.oza.pim.child.requestMoney.error'>) =>
    t(`${own ?? 'codes.oza.pim.child.genericError'}.${key}` as TextKey)
  return {
    errorMessage: text(own ? 'heading' : 'errorMessage'),
    errorDetails: text(own ? 'subHeading' : 'errorDetails'),
    buttonLabel: text('buttonLabel'),
  }
}

/** Shows a refusal on top of the refused step. */
export const showChildError = (errorCode: keyof typeof PimChildJourneyErrorCodes) =>
  navigate(ROUTE_PIM_CHILD_ERROR, { errorCode, animationUrl: ERROR_ASTRONAUT_URL })
