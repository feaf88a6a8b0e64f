/*
 * Opens one product from the route parameters and lays it out by its type. A hook supplies the
 * details together with the loading and error state, and until there are details the page shows
 * only a logo or an error. After that, the same summary is built for every type. Accounts and
 * loans place it above a transaction list, while the others scroll it together with their details.
 */
import { useTranslation } from 'react-i18next'
import { AppTitledHeader, Button, Layout, LogoLoader, ProductStatus, ProductType, Spacer } from '@/core/components'
import { ErrorBlock } from '@/core/components/errors/SomethingWentWrong'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_ACCOUNT_ACTIVATION_SCREEN, ROUTE_PRODUCT_INFO_VIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { later } from '@/core/utils/later'
import { testProps } from '@/core/utils/testProps'
import { ACTION_OPTIONS, type ActionKey } from '../../shared/productActions'
import { ProductDetailSections } from '../../summary/components/ProductDetailSections'
import { ProductDetailTabs } from '../../summary/components/ProductDetailTabs'
import { ProductSummaryByType } from '../../summary/components/ProductSummaryByType'
import '../../texts'
import { ProductActionRow } from '../components/ProductActionRow'
import { ProductWithTransactions } from '../components/ProductWithTransactions'
import '../texts'
import { useOpenedProduct } from '../useOpenedProduct'

/**
 * Loaded on demand, since only a motor policy needs it. The import yields a module with a named
 * export, so the component is picked out of it.
 */
const MotorRenewalActionItem = later(() =>
  import('@/features/insuranceOnboarding/renewal/components/MotorRenewalActionItem').then(
    (module) => module.MotorRenewalActionItem,
  ),
)

type Props = ScreenProps<typeof ROUTE_PRODUCT_INFO_VIEW>

/**
 * One shared object, so that a route without a product gives the hook the same reference at each
 * render and not a new `{}`.
 */
const noProduct = {}

/** The details stand on the page itself, so no action has to lead to them. */
const shownHere: ActionKey[] = [ACTION_OPTIONS.ACCOUNT_DETAILS, ACTION_OPTIONS.LOAN_DETAILS]

/** An account, a loan, a deposit or a policy: what it comes to, what can be done with it, and all about it. */
export default function ProductInfoView({ navigation, route }: Props) {
  const { t } = useTranslation()
  // The route may come without parameters; the page then treats the product as an account.
  const { productDetails: product = noProduct, productType = ProductType.Account } = route.params ?? {}
  const { insuranceType: productSubType = '' } = product as { insuranceType?: string }
  // For a type without further details to fetch, `details` is the product from the route itself.
  const { display, details, title, loading, error } = useOpenedProduct(navigation, productType, product)
  const { inActiveStatus, currentBalance } = display

  const header = <AppTitledHeader hideRight title={title} handleLeft={() => navigation.goBack()} />
  // Falsy without an error, so it can be placed in each layout below and renders nothing there.
  const wayHome = error && (
    <>
      <Spacer size="md" />
      <Button {...testProps('backToDashboard')} primary transparent onPress={backToDashboard}>
        {t('global.backToDashBoard')}
      </Button>
      <Spacer size="md" />
    </>
  )
  // An error alone does not end up here: if details exist, the page is shown in full with the
  // button home added. With neither loading, details nor error, only the header stands.
  if (loading || !details)
    return (
      <Layout.Scrollable header={header}>
        {loading && <LogoLoader />}
        {error && <ErrorBlock />}
        {wayHome}
      </Layout.Scrollable>
    )

  // The sub type here is the product's insurance type. The action row spreads these props first
  // and then overrides the sub type with the one from the route.
  const page = { productType, productSubType, navigation }
  // The fetched balance goes before the one from the list. `??` keeps a fetched 0: with 0 fetched
  // and 250 in the list, 0 is shown.
  const summary = (
    <>
      <ProductSummaryByType
        {...page}
        product={details}
        isInActive={inActiveStatus}
        // Something may have been booked since the home was filled.
        currentBalance={details.currentBalance ?? currentBalance}
      />
      <ProductActionRow
        {...page}
        productSubType={route.params?.productSubType}
        productDetails={details}
        isInActive={inActiveStatus}
        without={shownHere}
      />
      {details.status === ProductStatus.DORMANT && (
        <>
          <Spacer size="md" />
          <Button
            primary
            onPress={() =>
              navigation.navigate(ROUTE_ACCOUNT_ACTIVATION_SCREEN, { accountNumber: details.accountNumber ?? '' })
            }
          >
            {t('productActions.activateAccount')}
          </Button>
        </>
      )}
      <Spacer size="lg" />
    </>
  )
  // Checked before the insurance cases, which play no part for these two types. The button home
  // moves into the summary here.
  if (productType === ProductType.Account || productType === ProductType.Loan)
    return (
      <ProductWithTransactions
        {...page}
        header={header}
        // The list beneath has no end at which the button could stand.
        summary={
          <>
            {summary}
            {wayHome}
          </>
        }
        productDetails={details}
      />
    )

  const isLifeInsurance = productSubType === ProductStatus.LIFE_INSURANCE
  // Life insurance gets its details in tabs, every other type left here in plain sections. The
  // renewal item receives the product from the route, not the fetched details.
  return (
    <Layout.Scrollable header={header}>
      {summary}
      {productSubType === 'MOTOR_INSURANCE' && <MotorRenewalActionItem product={product} />}
      {isLifeInsurance ? (
        <ProductDetailTabs {...page} route={route} productDetails={details} />
      ) : (
        <ProductDetailSections {...page} route={route} productDetails={details} />
      )}
      {wayHome}
    </Layout.Scrollable>
  )
}
