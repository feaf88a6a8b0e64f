import { translate } from '@/core/i18n/texts'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_HELP_SCREEN, ROUTE_TRACK_EXISTING_COMPLAINT } from '@/core/navigation/routeNames'

export const backToHelp = () => finishJourney(ROUTE_HELP_SCREEN)

/** Where to look when a complaint or a request may have reached the bank. */
export const lookInComplaints = () =>
  ({ navTo: ROUTE_TRACK_EXISTING_COMPLAINT, btnText: translate('global.contactForm.options.trackExisting') }) as const

/** What is said of a new case, after its reference when the bank has given one. */
export const withReference = (reference: string | undefined, text: string) =>
  reference ? `${translate('global.contactForm.yourReference', { reference })} ${text}` : text
