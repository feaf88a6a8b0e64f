/*
 * Shows the broker account's value, free cash and operations, and opens the trading platform for
 * customers who may trade. The figures are fetched on focus and again when the app resumes.
 * Pressing the footer button requests a sign-on token, and its arrival, not the press, causes the
 * navigation to the web page.
 */
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { InfoMessageRow, Page, PageFooter } from '@/core/components'
import { buildConfig } from '@/core/config/buildConfig'
import { ROUTE_COMMON_WEBVIEW, type ROUTE_INVESTMENT_GLOBALSTOCK_DASHBOARD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useResumeCount } from '@/core/session/useResumeCount'
import { useLazyRead } from '@/core/state/useOrder'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { findProduct, identifierOf } from '@/features/products/holdings/investments'
import { useInvestment } from '@/features/products/holdings/useProductSummary'
import { DashboardTopContainer } from '../components/DashboardTopContainer'
import { NoSuchAccount } from '../components/NoSuchAccount'
import { Operations } from '../components/Operations'
import { CURRENCY } from '../investmentConstants'
import { saml } from '../state'

type Props = ScreenProps<typeof ROUTE_INVESTMENT_GLOBALSTOCK_DASHBOARD>

export default function GlobalStockDashboardScreen({ navigation, route }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  // The same fetch function serves the focus effect and the retry button of the fallback.
  const { investmentProducts, loading, error, fetchGlobalStockInvestments } = useInvestment()
  // Trades on the broker's platform change the figures, too.
  useOnFocus(fetchGlobalStockInvestments, useResumeCount())
  const product = findProduct('trading', investmentProducts, route.params?.primaryProductDetails)

  // Nothing is requested until `send` is called from the footer.
  const signOn = useLazyRead(saml, {
    onSuccess: (token) => {
      // Clearing the store doesn't lose the token, because the callback has it as an argument.
      // From here on it travels as a route parameter.
      dispatch(saml.clear())
      // `action` becomes the address of the web page, which also gets the token as form data.
      navigation.navigate(ROUTE_COMMON_WEBVIEW, { postJsonData: { action: buildConfig.SAML_REDIRECTION_URL, token } })
    },
  })

  // The hook has to run before the early return below, since React needs the same hooks on each
  // render.
  const mayTrade = !useEntitlement().isActionRestricted(ActionKeys.INVESTMENTS_SAXO_TRADE)
  // Without the right to trade, the customer sees only the cash note, and the footer is left out
  // too. `as const` keeps the keys literal for the typed text lookup.
  const notes = mayTrade ? (['note', 'cashNote'] as const) : (['cashNote'] as const)
  const title = t('products.investmentDetails.globalStock.title')
  // There is no product while the first fetch runs or after it fails, so the fallback also gets
  // the loading and error states.
  if (!product)
    return <NoSuchAccount title={title} loading={loading} error={error} retry={fetchGlobalStockInvestments} />
  // Missing free cash is displayed as 0 dollars, while `Operations` gets the value as it is and
  // can tell missing from zero.
  return (
    <Page title={title}>
      <DashboardTopContainer
        caption={t('products.investmentDetails.globalStock.accountValue')}
        amount={product.accountValue}
        currency={CURRENCY}
        rows={[
          {
            label: t('products.investmentDetails.globalStock.freeCase'),
            value: getCurrencyFormattedString(product.availableFreeCash ?? 0, CURRENCY),
          },
          { label: t('products.investmentDetails.globalStock.accountNumber'), value: identifierOf(product) },
        ]}
      />
      <Operations product={product} balance={product.availableFreeCash} />
      <InfoMessageRow infoMessage={notes.map((key) => t(`products.investmentDetails.globalStock.${key}`)).join(' ')} />
      {mayTrade && (
        <PageFooter
          action={{
            label: t('products.investmentDetails.globalStock.accessTradingPlatform'),
            // The wrapper keeps the press event from reaching `send` as an argument.
            onPress: () => signOn.send(),
            loading: signOn.waiting,
          }}
        />
      )}
    </Page>
  )
}
