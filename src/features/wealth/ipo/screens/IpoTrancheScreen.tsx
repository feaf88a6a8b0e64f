import { CheckField, Page, RadioField, rules, useForm } from '@/core/components'
import {
  ROUTE_IPO_SUBSCRIPTION_INVESTMENT_DETAILS,
  ROUTE_IPO_SUBSCRIPTION_LEVERAGE_INVESTMENT_DETAILS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed } from '@/core/utils/amounts'
import { CURRENT_IPO_TEXT_VIEW, TRANCHE_CATEGORY } from '../ipoConstants'
import { trancheName, useIpoStep } from '../useIpoStep'

export default function IpoTrancheScreen({ navigation }: ScreenProps) {
  const { t, w, page, details, selection, choose } = useIpoStep('tranche')
  const tranches = details?.tranches ?? []
  const form = useForm(
    { category: (selection.tranche ?? tranches[0])?.category, isEmployee: false },
    {
      category: rules.required(),
      isEmployee: (ticked, values) =>
        values.category === TRANCHE_CATEGORY.TRANCHE_3 && rules.required()(ticked, values),
    },
  )
  const next = form.submit(({ category }) => {
    choose({ tranche: tranches.find((tranche) => tranche.category === category) })
    navigation.navigate(
      selection.isLeverage
        ? ROUTE_IPO_SUBSCRIPTION_LEVERAGE_INVESTMENT_DETAILS
        : ROUTE_IPO_SUBSCRIPTION_INVESTMENT_DETAILS,
    )
  })
  return (
    <Page {...page} heading={w('tranche.title')} action={{ label: t('common.continue'), onPress: next }}>
      <RadioField
        {...form.choice('category')}
        options={tranches.map((tranche) => ({
          value: tranche.category,
          label: trancheName(w, tranche),
          text: w('tranche.limits', { minimum: aed(tranche.minAmount), multiple: aed(tranche.multiple) }),
        }))}
      />
      {form.values.category === TRANCHE_CATEGORY.TRANCHE_3 && (
        <CheckField label={w('tranche.employee', { issuer: CURRENT_IPO_TEXT_VIEW })} {...form.choice('isEmployee')} />
      )}
    </Page>
  )
}
