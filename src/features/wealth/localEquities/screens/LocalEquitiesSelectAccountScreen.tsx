import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Loaded, PageHeading } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { ROUTE_LOCAL_EQUITIES_CAPTURE_SIGNATURE_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { CurrencyItem } from '../../shared/CurrencyItem'
import { Notice, Step } from '../components/Step'
import { useEligibility } from '../hooks'
import { casaAccounts, velmoraSecuritySaveUserSelectedData } from '../state'

export default function LocalEquitiesSelectAccountScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('codes.wealthOnboarding.localEquities.accountSelection')
  const dispatch = useDispatch()
  const hasAdx = useEligibility()?.adxAccountAvailable
  const state = useRead(casaAccounts)
  const [number, setNumber] = useKept<string>(CUSTOMER, 'number')
  const accounts = state.response?.accounts ?? []
  const selectedAccount = accounts.find(({ accountNumber }) => accountNumber === number)

  // If the customer goes back, later steps must not find the abandoned choice.
  useEffect(() => () => void dispatch(velmoraSecuritySaveUserSelectedData({ selectedAccount: null })), [dispatch])

  const next = () => {
    dispatch(velmoraSecuritySaveUserSelectedData({ selectedAccount }))
    navigation.navigate(ROUTE_LOCAL_EQUITIES_CAPTURE_SIGNATURE_SCREEN)
  }
  return (
    <Step
      title={text('title')}
      progress={0.375}
      action={{ label: t('codes.wealthOnboarding.next'), onPress: next, disabled: !selectedAccount }}
    >
      {hasAdx && <Notice message={text('adxMsg')} />}
      <PageHeading heading={text('header')} intro={text('description')} />
      <Loaded state={state} isEmpty={() => !accounts.length} empty={text('none')}>
        {() => (
          <View role="radiogroup" aria-label={text('title')} style={styles.accounts}>
            {accounts.map(({ id, accountNumber, accountName, currency }) => (
              <CurrencyItem
                key={id}
                withBorder
                boldMiddle
                type="radio"
                currencyCode={currency}
                title={accountName}
                name={accountNumber}
                selected={accountNumber === number}
                onSelect={() => setNumber(accountNumber)}
              />
            ))}
          </View>
        )}
      </Loaded>
    </Step>
  )
}

const styles = StyleSheet.create({ accounts: { gap: spacing.sm } })
