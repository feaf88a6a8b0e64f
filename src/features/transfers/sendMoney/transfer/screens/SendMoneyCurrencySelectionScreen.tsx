import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Layout } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { PickList } from '@/core/lists/PickList'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { currencyName } from '../../../choices'
import { CurrencyFlag } from '../../../components/CurrencyFlag'
import { type Currency, isCcyXauXag } from '../../../vocabulary'
import { selectCurrency } from '../../state'
import { currenciesFor } from '../currencies'
import { fetchCurrencies } from '../requests'
import { useTransferOf } from '../useTransfer'
import '../../texts'

export default function SendMoneyCurrencySelectionScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const currencies = useRead(fetchCurrencies)
  const { source, beneficiary, currency } = useTransferOf()({ currencies: currencies.response })
  const list = currencies.response && source && beneficiary && currenciesFor(source, beneficiary, currencies.response)
  const handleCurrencySelection = ({ code }: Currency) => {
    if (code !== currency) dispatch(selectCurrency(code))
    navigation.goBack()
  }
  return (
    <Layout.Base header={<PageHeader title={t('sendMoney.selectCurrency')} />}>
      <PickList
        state={currencies}
        items={list}
        searchLabel={t('sendMoney.searchCurrencies')}
        titleOf={(one) => (isCcyXauXag(one.code) ? t('sendMoney.ounce') : currencyName(one, t))}
        textOf={({ code }) => code}
        iconOf={({ code }) => <CurrencyFlag code={code} />}
        value={list?.find(({ code }) => code === currency)}
        onChange={handleCurrencySelection}
      />
    </Layout.Base>
  )
}
