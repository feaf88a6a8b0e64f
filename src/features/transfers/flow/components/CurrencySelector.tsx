import { useTranslation } from 'react-i18next'
import { Pills } from '@/core/journey/Pills'
import { PickField } from '@/core/lists/PickList'
import { currencyName } from '../../shared/choices'
import { CurrencyFlag } from '../../shared/CurrencyFlag'
import type { Currency } from '../../shared/vocabulary'

type Props = {
  /** Shows a searchable list with names and flags instead of a few codes side by side. */
  fullView: boolean
  list: Currency[]
  selected: string
  onSelect: (code: string) => void
}

export function CurrencySelector({ fullView, list, selected, onSelect }: Props) {
  const { t } = useTranslation()
  const label = t('moneyTransfer.amountSelection.currency')
  const choose = ({ code }: Currency) => onSelect(code)
  return fullView ? (
    <PickField
      label={label}
      items={list}
      titleOf={(currency) => currencyName(currency, t)}
      textOf={({ code }) => code}
      iconOf={({ code }) => <CurrencyFlag code={code} size={24} />}
      value={list.find(({ code }) => code === selected)}
      onChange={choose}
    />
  ) : (
    <Pills
      label={label}
      options={list}
      textOf={({ code }) => code}
      isChosen={({ code }) => code === selected}
      onChoose={choose}
    />
  )
}
