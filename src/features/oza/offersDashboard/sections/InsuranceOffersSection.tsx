import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ProductType } from '@/core/components'
import { GUTTER } from '@/core/components/scales'
import { parseUrl } from '@/core/navigation/deepLinks'
import { NAVIGATOR_INSURANCE_ONBOARDING } from '@/core/navigation/routeNames'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useIsLoading } from '@/core/state/useIsLoading'
import { useLast } from '@/core/state/useLast'
import { OfferCarousel } from '../components/OfferCarousel'
import { OfferRow, RowGap } from '../components/OfferRow'
import { getActionKeys, type Offer, OzaOffers } from '../offers'
import { reportOfferPress } from '../reportOfferPress'
import { AccountStatusForOffers, fetchInsuranceOffers } from '../state'
import { useOzaOffers } from '../useOffers'
import { OfferSection } from './OfferSection'
import type { SectionProps } from './types'

const kind = OzaOffers.INSURANCE

/** Insurance offers. Fetched once the home page's status request has shown that the customer may buy insurance. */
export function InsuranceOffersSection({ navigation }: SectionProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { isRestrictedKeys } = useEntitlement()
  const { accountStatus } = useOzaOffers(({ init }) => init)
  const { status, offers } = useOzaOffers(({ insuranceOffers }) => insuranceOffers)
  const known = useLast(offers.response)
  const isWithheld = isRestrictedKeys(getActionKeys(kind))
  const isWanted = !isWithheld && Boolean(status.response?.isValid)

  useOnFocus(() => {
    if (isWanted && !offers.response && !offers.loading)
      dispatch(fetchInsuranceOffers({ offerType: kind, insuranceOffersData: {} }))
  }, status.response)

  const open = (offer: Offer) => {
    reportOfferPress(kind, offer)
    if (parseUrl(offer.deepURL ?? '', true).query.type === ProductType.InsuranceOnboarding)
      navigation.navigate(NAVIGATOR_INSURANCE_ONBOARDING, {})
  }

  const isAwaited = useIsLoading(status, isWanted && offers)
  return (
    <OfferSection
      kind={kind}
      title={t('codes.oza.dashboard.insuranceOffers.title')}
      isWaiting={!known && !isWithheld && accountStatus !== AccountStatusForOffers.NOT_YET_ACTIVATED && isAwaited}
      waitingHeight={216}
      isEmpty={!known?.length}
    >
      <View style={styles.list}>
        <OfferCarousel
          data={known ?? []}
          horizontal={false}
          scrollEnabled={false}
          renderSeparator={() => <RowGap size="xs" />}
          renderItem={({ item }) => <OfferRow offer={item} onSelect={() => open(item)} />}
        />
      </View>
    </OfferSection>
  )
}

const styles = StyleSheet.create({ list: { paddingHorizontal: GUTTER } })
