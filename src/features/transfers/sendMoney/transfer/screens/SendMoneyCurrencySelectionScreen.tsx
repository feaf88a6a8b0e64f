import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ChoicePage } from '@/core/lists/ChoicePage'
import { useRead } from '@/core/state/useRead'
import { CurrencyFlag } from '@/features/transfers/shared/CurrencyFlag'
import { currencyName } from '../../../shared/choices'
import { type Currency, isCcyXauXag } from '../../../shared/vocabulary'
import { selectCurrency } from '../../state'
import { currenciesFor } from '../currencies'
import { fetchCurrencies } from '../requests'
import { useTransferOf } from '../useTransfer'

export default function SendMoneyCurrencySelectionScreen() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const currencies = useRead(fetchCurrencies)
  const { source, beneficiary, currency } = useTransferOf()({ currencies: currencies.response })
  const list = currencies.response && source && beneficiary && currenciesFor(source, beneficiary, currencies.response)
  const handleCurrencySelection = ({ code }: Currency) => code !== currency && dispatch(selectCurrency(code))
  return (
    <ChoicePage
      title={t('sendMoney.selectCurrency')}
      state={currencies}
      items={list}
      searchLabel={t('sendMoney.searchCurrencies')}
      titleOf={(one) => (isCcyXauXag(one.code) ? t('sendMoney.ounce') : currencyName(one, t))}
      textOf={({ code }) => code}
      iconOf={({ code }) => <CurrencyFlag code={code} />}
      value={list?.find(({ code }) => code === currency)}
      onChange={handleCurrencySelection}
    />
  )
}
