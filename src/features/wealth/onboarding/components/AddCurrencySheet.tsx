import { useState } from 'react'
import { View } from 'react-native'
import { LineSeparator, Sheet } from '@/core/components'
import { BanknoteIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { CurrencyItem } from '../../shared/CurrencyItem'
import type { Currency } from '../types'

type Props = {
  /** All available currencies. */
  countries: Currency[]
  /** The chosen currencies. */
  listToShow: Currency[]
  onPress: (chosen: Currency[]) => void
  onDismiss: () => void
}

/** Lists the chosen currencies first, in the order of their choice. */
export function AddCurrencySheet({ countries, listToShow, onPress, onDismiss }: Props) {
  const t = useTexts('codes.wealthOnboarding')
  const [chosen, setChosen] = useState(listToShow)
  const available = countries.filter(({ code }) => !chosen.some((one) => one.code === code))
  const row = (currency: Currency, selected: boolean) => (
    <CurrencyItem
      key={currency.code}
      boldMiddle
      currencyCode={currency.code}
      name={currency.name}
      selected={selected}
      onSelect={() => setChosen(selected ? chosen.filter((one) => one !== currency) : [...chosen, currency])}
    />
  )
  return (
    <Sheet
      visible
      icon={<BanknoteIcon />}
      title={t('titles.account_details_info_1')}
      text={t('titles.account_details_info_2')}
      onDismiss={onDismiss}
      action={{ label: t('add'), onPress: () => onPress(chosen) }}
    >
      <View>
        {chosen.map((currency) => row(currency, true))}
        {chosen.length > 0 && <LineSeparator />}
        {available.map((currency) => row(currency, false))}
      </View>
    </Sheet>
  )
}
