import { useState } from 'react'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { useNavigation } from '@/core/navigation/screenProps'
import { usePermissionFilter } from '@/core/session/useEntitlement'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { isIslamic } from '@/core/utils/segments'
import { ISLAMIC_SEGMENT_TYPES } from '../shared/constants'
import { insuranceEligibility } from '../shared/state'
import { CampaignInfoSheet } from './components/CampaignInfoSheet'
import { insuranceEntryProducts, type Offered } from './products'

/** The products that the customer is entitled to and eligible for, and the sheet that opens them. */
export function useInsuranceProducts() {
  const navigation = useNavigation()
  const { filter } = usePermissionFilter()
  const { addEventParam } = useJourneyAnalytics()
  const segment = useAppSelector((state) => state.app.setup.userSegments)
  const state = useRead(insuranceEligibility, undefined, {
    onSuccess: ({ customersAge = '' }) => addEventParam('age', customersAge),
  })
  const [campaign, setCampaign] = useState<Offered>()
  const entitled: Offered[] = filter(insuranceEntryProducts)

  const goOn = ({ productName, route: campaignRoute }: Offered) => {
    addEventParam('productName', productName)
    setCampaign(undefined)
    navigation.navigate(campaignRoute)
  }
  const campaignInfoSheet = campaign && (
    <CampaignInfoSheet
      campaign={campaign}
      handleModalClose={() => goOn(campaign)}
      onDismiss={() => setCampaign(undefined)}
    />
  )
  return {
    state,
    entitled,
    eligibleProducts: entitled.filter(({ flag }) => state.response?.[flag]),
    isIslamicAccount: ISLAMIC_SEGMENT_TYPES.includes(segment) || isIslamic(segment),
    setCampaign,
    campaignInfoSheet,
  }
}
