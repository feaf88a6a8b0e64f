import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_INSURANCE_MARKETPLACE } from '@/core/navigation/routeNames'

export const backToMarketplace = () => finishJourney(ROUTE_INSURANCE_MARKETPLACE)
