import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { JourneyType } from '@/core/analytics/types'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { InfoMessageRow, ListRow, Loaded, Page, ThemedTag } from '@/core/components'
import { BasketIcon, ShieldIcon } from '@/core/components/icons/drawings'
import {
  ROUTE_INSURANCE_MARKETPLACE,
  ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW,
  ROUTE_INSURANCE_PORTFOLIO,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { InsuranceProducts } from '../../common/constants'
import { useWords } from '../../common/useWords'
import { petContent } from '../../pet/petInsuranceConstants'
import { OfferCard } from '../components/OfferCard'
import { useInsuranceProducts } from '../useInsuranceProducts'
import '@/features/products/texts'
import '../texts'

/** The insurance home. A link may name a product as `targetRoute`, which then opens at once. */
export function InsuranceEntryScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW>) {
  const { t } = useTranslation()
  const w = useWords()
  const { addEventParam } = useJourneyAnalytics()
  const { state, eligibleProducts, isIslamicAccount, choose, campaignInfoSheet } = useInsuranceProducts()
  const hasEntryPoint = useAppSelector(({ analytics }) =>
    Boolean(analytics[JourneyType.INSURANCE_ONBOARDING]?.eventParams?.entryPoint),
  )
  const { targetRoute } = route.params
  const target = eligibleProducts.find(({ productName }) => productName === targetRoute)
  const pet = eligibleProducts.find(({ productType }) => productType === InsuranceProducts.PET)
  const isAnswered = Boolean(state.response)

  const arrive = useEffectEvent(() => {
    if (!hasEntryPoint) addEventParam('entryPoint', 'dashboard')
    if (!target) return
    navigation.setParams({ targetRoute: undefined })
    navigation.navigate(target.route)
  })
  useEffect(() => arrive(), [isAnswered, targetRoute])

  const list = () => (
    <>
      {!!targetRoute && !target && <InfoMessageRow infoMessage={w('notEligibleProduct')} />}
      <View>
        {eligibleProducts.map((product) => (
          <ListRow
            key={product.productName}
            icon={product.icon}
            title={w(`marketPlace.${product.title}`)}
            text={t(`products.insuranceOnboarding.emptyList.products.${product.productName}.cardTitle`)}
            value={
              product.productType === InsuranceProducts.HOME && (
                <ThemedTag themeVariant="semantic.success">{w('campaignText')}</ThemedTag>
              )
            }
            analyticsId={product.productName}
            testID="insuranceOnboardingProductPlaceholder"
            onPress={() => choose(product)}
          />
        ))}
      </View>
      {pet && !isIslamicAccount && (
        <OfferCard
          title={w('petInsurance.petBanner.title')}
          text={w('petInsurance.petBanner.subHeading')}
          picture={petContent.petsListingBanner}
          onPress={() => navigation.navigate(pet.route)}
        />
      )}
      {state.response?.isValid && <InfoMessageRow infoMessage={w('rodeCashBack')} />}
    </>
  )

  return (
    <Page
      title={w('marketPlace.insurance')}
      heading={t('products.insuranceOnboarding.emptyList.headerTitle2')}
      intro={w('buyIn3Steps')}
    >
      <Loaded state={state} isEmpty={() => !eligibleProducts.length} empty={w('notEligibleProducts')}>
        {list}
      </Loaded>
      <View>
        <ListRow
          icon={<ShieldIcon />}
          title={w('myPolicies')}
          text={w('marketPlace.myPoliciesText')}
          onPress={() => navigation.navigate(ROUTE_INSURANCE_PORTFOLIO)}
        />
        <ListRow
          icon={<BasketIcon />}
          title={w('marketPlace.title')}
          text={w('marketPlace.entryText')}
          onPress={() => navigation.navigate(ROUTE_INSURANCE_MARKETPLACE)}
        />
      </View>
      {campaignInfoSheet}
    </Page>
  )
}
