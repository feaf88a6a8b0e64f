import { useState } from 'react'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { Sheet } from '@/core/components'
import { useNavigation } from '@/core/navigation/screenProps'
import { usePermissionFilter } from '@/core/session/useEntitlement'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { isIslamic } from '@/core/utils/segments'
import { ISLAMIC_SEGMENT_TYPES } from '../common/constants'
import { eligibility } from '../common/state'
import { useWords } from '../common/useWords'
import { insuranceEntryProducts, type Offered } from './products'
import './texts'

/** The products that the customer is entitled to and eligible for, and the sheet by which each of them is opened. */
export function useInsuranceProducts() {
  const w = useWords()
  const navigation = useNavigation()
  const { filter } = usePermissionFilter()
  const { addEventParam } = useJourneyAnalytics()
  const segment = useAppSelector((state) => state.app.setup.userSegments)
  const state = useRead(eligibility, undefined, {
    onSuccess: ({ customersAge = '' }) => addEventParam('age', customersAge),
  })
  const [campaign, choose] = useState<Offered>()
  const entitled: Offered[] = filter(insuranceEntryProducts)

  const goOn = ({ productName, route }: Offered) => {
    addEventParam('productName', productName)
    choose(undefined)
    navigation.navigate(route)
  }
  const campaignInfoSheet = campaign && (
    <Sheet
      visible
      onDismiss={() => choose(undefined)}
      icon={campaign.icon}
      title={w(`marketPlace.${campaign.title}`)}
      text={w('insuranceProvider')}
      action={{ label: w('proceedButton'), onPress: () => goOn(campaign) }}
    />
  )
  return {
    state,
    entitled,
    eligibleProducts: entitled.filter(({ flag }) => state.response?.[flag]),
    isIslamicAccount: ISLAMIC_SEGMENT_TYPES.includes(segment) || isIslamic(segment),
    choose,
    campaignInfoSheet,
  }
}
