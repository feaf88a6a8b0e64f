import { useDispatch } from 'react-redux'
import { CheckField, FieldBox, Page, rules, useForm, useUserSegment } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_BEFORE_WE_START, ROUTE_NTB_WEALTH_ONBOARDING } from '@/core/navigation/routeNames'
import type { ScreenProps, Target } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { customerMoreInfoSelector } from '@/features/casa/onboarding/customerRecord'
import {
  type BundleProduct,
  toggleBundleProductSelection,
  WEALTH_BUNDLE_PRODUCT,
} from '@/features/casa/onboarding/wealthBundle/products'
import { islamicProduct, selectWealthProducts } from '@/features/casa/onboarding/wealthBundle/state'
import { ProductTypes } from '@/features/casa/shared/casaConstants'
import { BundleProductCard } from '../components/BundleProductCard'
import { Eligibility } from '../components/Eligibility'
import { mayRepeat, useNewAccountNumber } from '../useBundleStep'
import { useExit } from '../useExit'
import { InvestData, IslamicData } from '../wealthBundleJourneyData'

/** Shown a second time, with Islamic products, if the customer's new account is Islamic. */
export default function InvestmentPortfolioScreen({ navigation }: ScreenProps) {
  const isIslamic = useAppSelector(
    (state) =>
      Boolean(state.wealthBundle.wealthClientNTB.selectedItem?.casaAccountCreated) &&
      customerMoreInfoSelector(state).selectedProductDetails.productType === ProductTypes.ISLAMIC,
  )
  return <Portfolio key={String(isIslamic)} isIslamic={isIslamic} navigation={navigation} />
}

function Portfolio({ isIslamic, navigation }: Pick<ScreenProps, 'navigation'> & { isIslamic: boolean }) {
  const w = useTexts('codes.wealthOnboarding.investment')
  const dispatch = useDispatch()
  const exit = useExit('initiateWealthJourney', { isOnlyWayOut: isIslamic })
  const casaAccNo = useNewAccountNumber()
  const { userSegments } = useUserSegment()
  const update = useOrder(islamicProduct, {
    onSuccess: () => navigation.navigate(ROUTE_NTB_WEALTH_ONBOARDING),
    lost: mayRepeat(),
  })
  const form = useForm(
    { products: [] as BundleProduct[] },
    { products: (chosen) => !chosen.length && w('selectOne') },
    { keeps: isIslamic ? 'Islamic products' : 'conventional products' },
  )
  const declaration = useForm({ confirmed: isIslamic }, { confirmed: rules.required() }, { keeps: false })

  const cards = isIslamic ? IslamicData : InvestData
  const { products } = form.values
  const toggle = (pressed: BundleProduct | 'all') =>
    form.set(
      'products',
      toggleBundleProductSelection(
        products,
        pressed,
        cards.map(({ id }) => id),
      ),
    )

  const proceedWithBundleProducts = () => {
    dispatch(selectWealthProducts({ activeProducts: products }))
    if (!isIslamic) return navigation.navigate(ROUTE_BEFORE_WE_START)
    update.send({
      data: { casaAccNo, userSelectedProducts: products },
      headers: { channelId: 'VELMORA_MOBILE', Segment: userSegments },
    })
  }

  const openBundleProductDetails = ({ route, params }: Target) => navigation.navigate(route, params)
  const { ref, error } = form.choice('products')
  return (
    <Page
      {...exit}
      title={w('headerTitle')}
      heading={w(isIslamic ? 'isLamicCustomer.islamicInvest' : 'wealthJourney')}
      intro={w(isIslamic ? 'isLamicCustomer.eligibleProduct' : 'velmoraGoldClient')}
      action={{
        label: w('proceed'),
        onPress: form.submit(declaration.submit(proceedWithBundleProducts)),
        loading: update.waiting,
      }}
    >
      <FieldBox ref={ref} error={error}>
        {cards.length > 1 && (
          <CheckField
            label={w('selectProducts')}
            value={products.length === cards.length}
            onChange={() => toggle('all')}
          />
        )}
      </FieldBox>
      {cards.map(({ id, title, subTitle, details }) => (
        <BundleProductCard
          key={id}
          accountTitle={w(title)}
          subTitle={w(subTitle)}
          buttonTitle={w('viewDetail')}
          checked={products.includes(id)}
          isDisabled={
            id === WEALTH_BUNDLE_PRODUCT.SECURED_LOAN && !products.includes(WEALTH_BUNDLE_PRODUCT.INVEST_ACCOUNT)
          }
          onChangeCheck={() => toggle(id)}
          onViewPress={() => openBundleProductDetails(details)}
        />
      ))}
      {!isIslamic && (
        <>
          <Eligibility />
          <CheckField label={w('meetThisCriteria')} {...declaration.choice('confirmed')} />
        </>
      )}
    </Page>
  )
}
