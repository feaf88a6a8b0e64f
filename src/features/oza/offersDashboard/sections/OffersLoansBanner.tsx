import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { reportClick } from '@/core/analytics/reportClick'
import { AnalyticsProvider } from '@/core/analytics/types'
import { Icon, ICON_SIZE, Permission, SkeletonBlock, Spacer } from '@/core/components'
import { CashIcon } from '@/core/components/icons/drawings'
import { GUTTER } from '@/core/components/scales'
import { ROUTE_LOANS_WELCOME } from '@/core/navigation/routeNames'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useResumeCount } from '@/core/session/useResumeCount'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useIsLoading } from '@/core/state/useIsLoading'
import { useLast } from '@/core/state/useLast'
import { testProps } from '@/core/utils/testProps'
import { JOURNEY_TYPE, LOANS_APPLICATION_TYPE } from '@/features/loans/shared/loansEnums'
import { EntryCard } from '@/features/oza/shared/EntryCard'
import { requestLoanActiveOffer, requestLoanActiveOfferClear } from '@/features/products/holdings/state'
import type { LoanOffer } from '@/features/products/holdings/types'
import { useSummaryState } from '@/features/products/holdings/useSummaryState'
import { AccountStatusForOffers } from '../state'
import { useOzaOffers } from '../useOffers'
import type { SectionProps } from './types'

const keys = [ActionKeys.PERSONAL_LOAN_VIEW]
const noOffer: LoanOffer = {}

function textKeyOf({ journeyType, applicatonType }: LoanOffer) {
  if (journeyType === JOURNEY_TYPE.OZA) return 'codes.oza.loanBanner.ozaInstant'
  return applicatonType === LOANS_APPLICATION_TYPE.TOP_UP
    ? 'codes.oza.loanBanner.ozaStl.topUp'
    : 'codes.oza.loanBanner.ozaStl.fresh'
}

/** A loan that the bank has already approved for the customer. */
export function OffersLoansBanner({ navigation }: SectionProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const isWithheld = useEntitlement().isRestrictedKeys(keys)
  const { accountStatus } = useOzaOffers(({ init }) => init)
  const offer = useSummaryState((all) => all.loanActiveOffer)
  // The page with all products clears and refetches it. A failure hides the offer.
  const response = useLast(offer.response ?? (offer.error ? noOffer : null))
  const activation = useAppSelector((state) => state.dashboard.accountActivationStatus)
  const isAwaited = useIsLoading(accountStatus === AccountStatusForOffers.NOT_SET && activation, offer)

  useOnFocus(() => {
    if (accountStatus !== AccountStatusForOffers.ACTIVATED || offer.response || offer.loading || isWithheld) return
    dispatch(requestLoanActiveOfferClear())
    dispatch(requestLoanActiveOffer())
  }, `${accountStatus} ${useResumeCount()}`)

  const open = () => {
    const eventData = { productName: 'LoanBanner', productVariant: 'LoanBanner' }
    reportClick('LoanBanner', eventData, [AnalyticsProvider.GA])
    const journeyType = response?.journeyType ?? JOURNEY_TYPE.OZA
    navigation.navigate(ROUTE_LOANS_WELCOME, { journeyType })
  }

  if (!response && isAwaited && !isWithheld && accountStatus !== AccountStatusForOffers.NOT_YET_ACTIVATED)
    return (
      <>
        <Spacer size="lg" />
        <SkeletonBlock padding={GUTTER} />
      </>
    )
  if (!response?.offerExists) return null
  const text = textKeyOf(response)
  return (
    <Permission restrictKeys={keys}>
      <View style={styles.place} {...testProps('OffersDashboardLoansBanner')}>
        <EntryCard
          title={t(`${text}.title`)}
          text={t(`${text}.message`)}
          link={t('codes.oza.loanBanner.footer')}
          picture={
            <Icon chip chipSize={72} size={ICON_SIZE.XXL} themeVariant="primary">
              <CashIcon />
            </Icon>
          }
          onPress={open}
        />
      </View>
      <Spacer size="xl" />
    </Permission>
  )
}

const styles = StyleSheet.create({ place: { marginHorizontal: GUTTER } })
