import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { backToDashboard, navigate } from '@/core/navigation/navigationService'
import { NAVIGATOR_LOCAL_EQUITIES, ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import { showMessage } from '@/core/navigation/showMessage'
import type { MessageScreenInfo } from '@/core/components'
import { useAppSelector } from '@/core/state/useAppSelector'
import type { TextsOf } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { ENTRY_POINTS } from './ipoConstants'
import { ipoSubscriptionSelector, setEntryPointData, setIpoSelectedData } from './state'
import type { IpoSelection, Tranche } from './types'

const STEPS = ['leverage', 'risks', 'nin', 'tranche', 'amount', 'account', 'documents', 'review'] as const

export const trancheName = (w: TextsOf<'codes.wealthOnboarding.ipoSubscription'>, { category }: Tranche) =>
  w(`tranche.${category}`, { defaultValue: w('tranche.other', { category }) })

/** Data for every step: texts, header, the bank's responses and the customer's choices. */
export function useIpoStep(step: (typeof STEPS)[number]) {
  const { t } = useTranslation()
  const w = useTexts('codes.wealthOnboarding.ipoSubscription')
  const dispatch = useDispatch()
  const { isActionRestricted } = useEntitlement()
  const ipo = useAppSelector(ipoSubscriptionSelector)
  const selection: IpoSelection = ipo.journeySelectedData.selectedItem ?? {}
  return {
    t,
    w,
    ipo,
    selection,
    details: ipo.ipoJourneyDetails.response,
    eligibility: ipo.ipoSubscriptionEligibility.response ?? {},
    page: { title: w('appHeader.title'), progress: (STEPS.indexOf(step) + 1) / STEPS.length, onExit: backToDashboard },
    choose: (chosen: IpoSelection) => dispatch(setIpoSelectedData(chosen)),
    /** Undefined if the bank withholds it. */
    openSecuritiesAccount: isActionRestricted(ActionKeys.LOCAL_EQUITIES)
      ? undefined
      : () => {
          dispatch(setEntryPointData({ entryFrom: ENTRY_POINTS.IPO }))
          navigate(NAVIGATOR_LOCAL_EQUITIES)
        },
    /** Ends the journey with a message. Its button opens the home page. */
    giveUp: (message: MessageScreenInfo = {}) =>
      showMessage(
        { navigate },
        {
          variant: 'warning',
          heading: w('investmentAmount.errorMessage.genericHeader'),
          subHeading: w('investmentAmount.errorMessage.genericSubheader'),
          btnText: t('lable.gotIt'),
          navTo: ROUTE_DASHBOARD,
          closing: true,
          ...message,
        },
      ),
  }
}
