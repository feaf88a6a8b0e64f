import { useTranslation } from 'react-i18next'
import { Icon, ListPage, ListRow, LogoLoader, Text } from '@/core/components'
import { DeleteIcon } from '@/core/components/icons/drawings'
import { ROUTE_FOREX_ADD_CURRENCT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { formatNumber } from '@/core/utils/amounts'
import { currencyName } from '../../shared/choices'
import { CurrencyFlag } from '../../shared/CurrencyFlag'
import { type ExchangeRate, requestGetExchangeList } from '../state'
import { useFollowedCurrencies } from '../useFollowedCurrencies'

export default function ExchangeRateScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { codes, state, remove, waiting } = useFollowedCurrencies(requestGetExchangeList, 'AED')
  const { response: rates } = state
  // A currency without a current rate can still be removed.
  const followed = rates ? codes.map((code) => rates.find((rate) => rate.code === code) ?? { code }) : []

  const row = (rate: ExchangeRate) => {
    const { code, buyRate, sellRate } = rate
    return (
      <ListRow
        left={<CurrencyFlag code={code} />}
        title={`${currencyName(rate, t)} (${code})`}
        text={t('forexAlert.rates', { buy: formatNumber(buyRate) || '-', sell: formatNumber(sellRate) || '-' })}
        value={
          <Icon touchable aria-label={t('forexAlert.remove', { code })} onPress={() => remove(code)}>
            <DeleteIcon />
          </Icon>
        }
      />
    )
  }
  return (
    <>
      <ListPage
        title={t('forexAlert.title')}
        state={state}
        items={followed}
        empty={{ title: t('forexAlert.none'), text: t('forexAlert.noneText') }}
        row={row}
        action={{ label: t('forexAlert.addCurrency'), onPress: () => navigation.navigate(ROUTE_FOREX_ADD_CURRENCT) }}
      >
        {followed.length > 0 && (
          <Text grey heighted>
            {t('forexAlert.intro')}
          </Text>
        )}
      </ListPage>
      {waiting && <LogoLoader />}
    </>
  )
}
