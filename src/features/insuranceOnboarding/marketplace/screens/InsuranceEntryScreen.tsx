import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { JourneyType } from '@/core/analytics/types'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { InfoMessageRow, ListRow, Loaded, Page, Section, SkeletonRows, ThemedTag } from '@/core/components'
import { BasketIcon, ShieldIcon } from '@/core/components/icons/drawings'
import { InTurn } from '@/core/components/loaders/InTurn'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_INSURANCE_MARKETPLACE,
  ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW,
  ROUTE_INSURANCE_PORTFOLIO,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import '@/features/products/texts'
import { petContent } from '../../pet/petInsuranceConstants'
import { InsuranceProducts } from '../../shared/constants'
import { OfferCard } from '../components/OfferCard'
import type { Offered } from '../products'
import { useInsuranceProducts } from '../useInsuranceProducts'

/** The insurance home. A link can pass a product as `targetRoute`, which is then opened immediately. */
export default function InsuranceEntryScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW>) {
  const { t } = useTranslation()
  const w = useTexts('codes.insuranceOnboarding')
  const { addEventParam } = useJourneyAnalytics()
  const { state, eligibleProducts, isIslamicAccount, setCampaign, campaignInfoSheet } = useInsuranceProducts()
  const hasEntryPoint = useAppSelector(({ analytics }) =>
    Boolean(analytics[JourneyType.INSURANCE_ONBOARDING]?.eventParams?.entryPoint),
  )
  const { targetRoute } = route.params

  const pet = eligibleProducts.find(({ productType }) => productType === InsuranceProducts.PET)
  const isAnswered = Boolean(state.response)

  const arrive = useEffectEvent(() => {
    if (!hasEntryPoint) addEventParam('entryPoint', 'dashboard')
  })
  useEffect(() => arrive(), [isAnswered])
  useEffect(() => navigation.addListener('blur', () => navigation.setParams({ targetRoute: undefined })), [navigation])

  const list = () => (
    <Section>
      {!!targetRoute && <InsuranceTargetProduct eligibleProducts={eligibleProducts} targetRoute={targetRoute} />}
      <InsuranceProductList eligibleProducts={eligibleProducts} onChoose={setCampaign} />
      {pet && !isIslamicAccount && (
        <OfferCard
          title={w('petInsurance.petBanner.title')}
          text={w('petInsurance.petBanner.subHeading')}
          link={w('petInsurance.petBanner.enroll')}
          picture={petContent.petsListingBanner}
          onPress={() => navigation.navigate(pet.route)}
        />
      )}
      {state.response?.isValid && <InfoMessageRow infoMessage={w('rodeCashBack')} />}
    </Section>
  )

  return (
    <Page
      title={w('marketPlace.insurance')}
      heading={t('products.insuranceOnboarding.emptyList.headerTitle2')}
      intro={w('buyIn3Steps')}
    >
      <InTurn meanwhile={<SkeletonRows />}>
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
      </InTurn>
      {campaignInfoSheet}
    </Page>
  )
}

function InsuranceProductList({
  eligibleProducts,
  onChoose,
}: {
  eligibleProducts: Offered[]
  onChoose: (product: Offered) => void
}) {
  const { t } = useTranslation()
  const w = useTexts('codes.insuranceOnboarding')
  return (
    <View>
      {eligibleProducts.map((product) => (
        <ListRow
          key={product.productName}
          icon={product.icon}
          title={w(`marketPlace.${product.title}`)}
          text={t(`products.insuranceOnboarding.emptyList.products.${product.productName}.cardTitle`)}
          tag={
            product.productType === InsuranceProducts.HOME && (
              <ThemedTag themeVariant="semantic.success">{w('campaignText')}</ThemedTag>
            )
          }
          analyticsId={product.productName}
          testID="insuranceOnboardingProductPlaceholder"
          onPress={() => onChoose(product)}
        />
      ))}
    </View>
  )
}

/** Opens the product from a link, or shows that it isn't available. Leaving the page clears `targetRoute`. */
function InsuranceTargetProduct({
  eligibleProducts,
  targetRoute,
}: {
  eligibleProducts: Offered[]
  targetRoute: string
}) {
  const w = useTexts('codes.insuranceOnboarding')
  const navigation = useNavigation()
  const route = eligibleProducts.find(({ productName }) => productName === targetRoute)?.route
  useEffect(() => {
    if (route) navigation.navigate(route)
  }, [route, navigation])
  return !route && <InfoMessageRow infoMessage={w('notEligibleProduct')} />
}
