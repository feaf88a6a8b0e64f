import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Icon, ListPage, ListRow, LogoLoader, RoundBadge, Text } from '@/core/components'
import { CheckIcon } from '@/core/components/icons/drawings'
import { SearchField } from '@/core/lists/SearchField'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useTheme } from '@/core/theme/theme'
import { getCurrencyFlag } from '@/core/utils/flags'
import { currencyName } from '../../shared/choices'
import { CurrencyFlag } from '../../shared/CurrencyFlag'
import { searchArray } from '../../tracking/lists'
import { requestAllCurrencies } from '../state'
import { useFollowedCurrencies } from '../useFollowedCurrencies'

const CodeBadge = ({ code }: { code: string }) => (
  <RoundBadge color={useTheme().get('neutral.200')}>
    <Text aria-hidden bold variant="paragraph6" maxFontSizeMultiplier={1}>
      {code}
    </Text>
  </RoundBadge>
)

export default function ForexAlertAddCurrencyScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const [term, setTerm] = useState('')
  const { codes, state, add, waiting } = useFollowedCurrencies(requestAllCurrencies, undefined)
  const all = (state.response ?? []).map((one) => ({
    ...one,
    name: currencyName(one, t),
    checked: codes.includes(one.code),
  }))
  const choose = async (code: string) => (await add(code)) && navigation.goBack()

  return (
    <>
      <ListPage
        title={t('forexAlert.addCurrency')}
        intro={t('forexAlert.selectCurrency')}
        state={{ ...state, response: state.response && all }}
        items={searchArray(all, term, ['code', 'name', 'description'])}
        empty={t('common.noResults')}
        row={({ code, name, checked }) => (
          <ListRow
            left={getCurrencyFlag(code) ? <CurrencyFlag code={code} /> : <CodeBadge code={code} />}
            title={code}
            text={name}
            value={
              checked && (
                <Icon aria-label={t('forexAlert.followed')}>
                  <CheckIcon />
                </Icon>
              )
            }
            onPress={checked ? undefined : () => choose(code)}
          />
        )}
      >
        <SearchField label={t('forexAlert.searchText')} value={term} onChangeText={setTerm} />
      </ListPage>
      {waiting && <LogoLoader />}
    </>
  )
}
