import { ListPage, Section } from '@/core/components'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import { ReviewList } from '@/core/journey/ReviewList'
import type { ROUTE_AMORTIZATION_DETAIL_VIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import type { ProductDataRow } from '../../shared/productActions'
import { loanRepaymentPlan } from '../../state'
import { getAmortizationData, loanAmortizationChartEntry } from '../loanProductActions'

const asRows = (data: ProductDataRow[]) => data.map(({ info, detail }) => ({ label: info, value: detail }))

/** The progress of repaying a loan, and the remaining instalments. */
export default function AmortizationDetailScreen({ route }: ScreenProps<typeof ROUTE_AMORTIZATION_DETAIL_VIEW>) {
  const t = useSegmentBasedTranslation()
  const plan = useRead(loanRepaymentPlan, route.params.productDetails.loanAccNo ?? '')
  return (
    <ListPage
      title={t('productActions.amortizationDetails')}
      state={plan}
      cards
      isTextOnly
      items={plan.response?.schedule ?? []}
      // Without a schedule it is unknown what is left to pay.
      empty={t(plan.response?.schedule ? 'products.loanDetails.noInstalmentsLeft' : 'kit.notLoaded')}
      row={(instalment) => {
        const [number, ...figures] = loanAmortizationChartEntry(t, instalment)
        return (
          <Section title={`${number?.info} ${number?.detail}`} gap="none">
            <ReviewList rows={asRows(figures)} />
          </Section>
        )
      }}
    >
      {plan.response &&
        getAmortizationData(plan.response, t).map(({ title, data }) => (
          <Section key={title} title={title} gap="none">
            <ReviewList rows={asRows(data)} />
          </Section>
        ))}
    </ListPage>
  )
}
