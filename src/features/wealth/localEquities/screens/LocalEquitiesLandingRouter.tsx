import { useDispatch } from 'react-redux'
import { LogoLoader } from '@/core/components'
import { ROUTE_LOCALEQUITIES_ELIGIBILITY_ERROR_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { ENTRY_POINTS } from '../../ipo/ipoConstants'
import { entryFromSelector } from '../../ipo/state'
import { firstStep } from '../firstStep'
import {
  clearAllVelmSecurityDataRequest,
  postCustomerDetails,
  velmoraSecuritiesOnboardingEligibility,
  velmoraSecuritySaveUserSelectedData,
} from '../state'

export default function LocalEquitiesLandingRouter({ navigation }: ScreenProps) {
  const dispatch = useDispatch()
  const isForIpo = useAppSelector(entryFromSelector) === ENTRY_POINTS.IPO

  useOnMount(() => {
    dispatch(clearAllVelmSecurityDataRequest())
    dispatch(postCustomerDetails.clear())
  })
  const explain = () => navigation.replace(ROUTE_LOCALEQUITIES_ELIGIBILITY_ERROR_SCREEN)
  useRead(velmoraSecuritiesOnboardingEligibility, undefined, {
    onSuccess: (eligibility) => {
      dispatch(velmoraSecuritySaveUserSelectedData({ selectedAccount: null, reviewDetails: null, isForIpo }))
      // Only the confirmation uses these parameters.
      navigation.replace(firstStep(eligibility, isForIpo), { standing: eligibility, isForIpo })
    },
    onError: explain,
    onUnheard: explain,
  })
  return <LogoLoader />
}
