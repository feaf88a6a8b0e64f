import { CheckField, Page, RadioField, rules, useForm } from '@/core/components'
import { CUSTOMER } from '@/core/navigation/answers'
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
    { category: (selection.tranche ?? tranches[0])?.category },
    // The tranche that was chosen earlier may have closed.
    { category: (chosen) => !tranches.some((one) => one.category === chosen) && t('kit.required') },
    { keeps: CUSTOMER },
  )
  const { category } = form.values
  const isForEmployees = Number(category) === TRANCHE_CATEGORY.TRANCHE_3
  const declaration = useForm(
    { isEmployee: false },
    { isEmployee: isForEmployees ? rules.required() : [] },
    { keeps: false },
  )
  const next = () => {
    choose({ tranche: tranches.find((tranche) => tranche.category === category) })
    navigation.navigate(
      selection.isLeverage
        ? ROUTE_IPO_SUBSCRIPTION_LEVERAGE_INVESTMENT_DETAILS
        : ROUTE_IPO_SUBSCRIPTION_INVESTMENT_DETAILS,
    )
  }
  return (
    <Page
      {...page}
      heading={w('tranche.title')}
      action={{ label: t('common.continue'), onPress: form.submit(declaration.submit(next)) }}
    >
      <RadioField
        {...form.choice('category')}
        options={tranches.map((tranche) => ({
          value: tranche.category,
          label: trancheName(w, tranche),
          text: w('tranche.limits', { minimum: aed(tranche.minAmount), multiple: aed(tranche.multiple) }),
        }))}
      />
      {isForEmployees && (
        <CheckField
          label={w('tranche.employee', { issuer: CURRENT_IPO_TEXT_VIEW })}
          {...declaration.choice('isEmployee')}
        />
      )}
    </Page>
  )
}
