import { useDispatch } from 'react-redux'
import { ROUTE_SOW_COMBINED_BREAKUP, ROUTE_SOW_NET_WEALTH_LIST } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { WealthInfoType } from '@/features/applicant/wealth/wealth'
import { useKycStep } from '../useKycStep'
import { toExplain } from './sowRules'
import { setSowDetails, type SowDetails } from './state'

/** Owning nothing is sent as 0 for each kind, because a missing kind may also be unknown. */
const nothing: SowDetails = Object.fromEntries(Object.values(WealthInfoType).map((kind) => [kind, { assetValue: 0 }]))

/** The declared wealth, and the navigation between the step's pages. */
export function useSow() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { profile, next } = useKycStep('wealth')
  const { sowDetails: sow, thresholds, addedDocs } = useAppSelector((state) => state.uiviewShared.sow)
  const required = toExplain(sow, thresholds.response ?? {}, profile.customerSegmentType)
  const change = (part: SowDetails) => void dispatch(setSowDetails(part))
  const finish = () =>
    next({
      sow: {
        ...sow,
        properties: required.properties ? sow.properties : undefined,
        netWealth: required.netWealth ? sow.netWealth : undefined,
      },
    })
  const afterBreakup = () => (required.netWealth ? navigation.navigate(ROUTE_SOW_NET_WEALTH_LIST) : finish())
  return {
    profileId: profile.id,
    sow,
    required,
    uploadedDocuments: addedDocs.uploadedDocuments,
    change,
    /** Stores a form's values and closes the form. */
    save: (part: SowDetails) => {
      change(part)
      navigation.goBack()
    },
    afterOverview: () =>
      required.properties || required.otherAsset ? navigation.navigate(ROUTE_SOW_COMBINED_BREAKUP) : afterBreakup(),
    afterBreakup,
    finish,
    declareNothing: () => next({ sow: nothing }),
  }
}
