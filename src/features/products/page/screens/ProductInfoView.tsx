import { useTranslation } from 'react-i18next'
import {
  AppTitledHeader,
  Button,
  Layout,
  ProductStatus,
  ProductType,
  SkeletonRows,
  Spacer,
  TapToRefresh,
} from '@/core/components'
import { ErrorBlock } from '@/core/components/errors/SomethingWentWrong'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_ACCOUNT_ACTIVATION_SCREEN, ROUTE_PRODUCT_INFO_VIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { lazyComponent } from '@/core/utils/lazyComponent'
import { testProps } from '@/core/utils/testProps'
import { ACTION_OPTIONS, type ActionKey } from '../../shared/productActions'
import { useIsInActivation } from '../../shared/useIsInActivation'
import { ProductDetailSections } from '../../summary/components/ProductDetailSections'
import { ProductDetailTabs } from '../../summary/components/ProductDetailTabs'
import { ProductSummaryByType } from '../../summary/components/ProductSummaryByType'
import { EndedProduct } from '../components/EndedProduct'
import { AwaitedActionRow } from '../components/ProductActionRow'
import { ProductWithTransactions } from '../components/ProductWithTransactions'
import { useOpenedProduct } from '../useOpenedProduct'

const MotorRenewalActionItem = lazyComponent(() =>
  import('@/features/insuranceOnboarding/renewal/components/MotorRenewalActionItem').then(
    (module) => module.MotorRenewalActionItem,
  ),
)

type Props = ScreenProps<typeof ROUTE_PRODUCT_INFO_VIEW>

const noProduct = {}

/** The number of placeholder rows that fill the page while the details load. */
const ROWS = 6

/** The page shows the details itself, so no action opens them. */
const shownHere: ActionKey[] = [ACTION_OPTIONS.ACCOUNT_DETAILS, ACTION_OPTIONS.LOAN_DETAILS]

/** The page of an account, a loan, a deposit or a policy: its balance, actions and details. */
export default function ProductInfoView({ navigation, route }: Props) {
  const { t } = useTranslation()
  const { productDetails: product = noProduct, productType = ProductType.Account } = route.params ?? {}
  const { insuranceType: productSubType = '' } = product as { insuranceType?: string }
  const { isInactive, isGone, details, known, balanceChanges, title, loading, error, retry } = useOpenedProduct(
    navigation,
    productType,
    product,
  )

  const isDormant = known.status === ProductStatus.DORMANT
  const isInActivation = useIsInActivation(known)
  if (isGone) return <EndedProduct title={title} />

  const header = <AppTitledHeader hideRight title={title} handleLeft={() => navigation.goBack()} />
  const page = { productType, productSubType, navigation }
  const summary = (
    <ProductSummaryByType
      {...page}
      product={known}
      isInActive={isDormant}
      currentBalance={known.currentBalance}
      isAwaited={loading}
      isUnknown={Boolean(error)}
    />
  )
  const actions = (
    <>
      <AwaitedActionRow
        {...page}
        details={details}
        error={error}
        retry={retry}
        productSubType={route.params?.productSubType}
        isInActive={isInactive}
        without={shownHere}
      />
      {isDormant && !isInActivation && (
        <>
          <Spacer size="md" />
          <Button
            primary
            onPress={() =>
              navigation.navigate(ROUTE_ACCOUNT_ACTIVATION_SCREEN, { accountNumber: known.accountNumber ?? '' })
            }
          >
            {t('productActions.activateAccount')}
          </Button>
        </>
      )}
      <Spacer size="lg" />
    </>
  )
  if (productType === ProductType.Account || productType === ProductType.Loan)
    return (
      <ProductWithTransactions
        {...page}
        header={header}
        summary={
          <>
            {summary}
            {actions}
          </>
        }
        productDetails={known}
        details={!details && (error ? <TapToRefresh onTap={retry} /> : <SkeletonRows count={ROWS} />)}
        refreshList={balanceChanges}
        // Transactions are requested by number and branch.
        isAwaited={loading && !known.branch && !known.branchId}
      />
    )

  const wayHome = error && (
    <>
      <Spacer size="md" />
      <Button {...testProps('backToDashboard')} primary transparent onPress={backToDashboard}>
        {t('global.backToDashBoard')}
      </Button>
      <Spacer size="md" />
    </>
  )

  if (!details)
    return (
      <Layout.Scrollable header={header}>
        {summary}
        {error ? <ErrorBlock /> : <SkeletonRows count={ROWS} />}
        {wayHome}
      </Layout.Scrollable>
    )

  const isLifeInsurance = productSubType === ProductStatus.LIFE_INSURANCE
  return (
    <Layout.Scrollable header={header}>
      {summary}
      {actions}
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
