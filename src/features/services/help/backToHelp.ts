import { translate } from '@/core/i18n/texts'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_HELP_SCREEN, ROUTE_TRACK_EXISTING_COMPLAINT } from '@/core/navigation/routeNames'

export const backToHelp = () => finishJourney(ROUTE_HELP_SCREEN)

/** For a lost complaint or request: the list shows whether it was received. */
export const lookInComplaints = () =>
  ({ navTo: ROUTE_TRACK_EXISTING_COMPLAINT, btnText: translate('global.contactForm.options.trackExisting') }) as const

/** The text for a new case, preceded by its reference if the bank has returned one. */
export const withReference = (reference: string | undefined, text: string) =>
  reference ? `${translate('global.contactForm.yourReference', { reference })} ${text}` : text
