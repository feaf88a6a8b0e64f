import { useTranslation } from 'react-i18next'
import { ChoicePage } from '@/core/lists/ChoicePage'
import type { ROUTE_INTERNATIONALBENEFICIARY_CURRENCYLIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { beneficiaryCurrencies } from '../state'

export default function InternationalBeneficiaryCurrencyList({
  route,
}: ScreenProps<typeof ROUTE_INTERNATIONALBENEFICIARY_CURRENCYLIST>) {
  const { t } = useTranslation()
  const { without, onSelect } = route.params
  const currencies = useRead(beneficiaryCurrencies)
  return (
    <ChoicePage
      title={t('bankSearch.currency')}
      searchLabel={t('bankSearch.typeCurrency')}
      state={currencies}
      items={currencies.response?.filter(({ code }) => code !== without)}
      titleOf={({ code, description }) => t(`bankSearch.currencies.${code}`, { defaultValue: description })}
      textOf={({ code }) => code}
      onChange={({ code }) => onSelect(code)}
    />
  )
}
