/*
 * Lets an existing investor choose further currencies and orders accounts in them. The choice
 * lives in this page's own state, goes out as an order once confirmed, and is handed on to the
 * confirmation page together with the answer. The session gate wraps the choice, so it depends on
 * the session that `useJourneyEntry` provides.
 */
import { useState } from 'react'
import { Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_WEALTH_ADDCURRENCY_CONFIRMATION } from '@/core/navigation/routeNames'
import { useOrder } from '@/core/state/useOrder'
import { CurrencyChoice } from '../components/CurrencyChoice'
import { SessionGate } from '../components/SessionGate'
import { account, API_FLAGS } from '../state'
import type { Currency } from '../types'
import { useJourneyEntry } from '../useWealthJourney'

/**
 * The currency list and the order must use the same mode, so both take it from here.
 */
const mode = API_FLAGS.ADD_ACCOUNT

export default function AddCurrencyEntryScreen() {
  const t = useTexts('codes.wealthOnboarding')
  const session = useJourneyEntry('addCurrency')
  const [currencies, setCurrencies] = useState<Currency[]>([])
  const { send, waiting } = useOrder(account, {
    onSuccess: (opened) =>
      finishJourney(ROUTE_WEALTH_ADDCURRENCY_CONFIRMATION, { journey: 'addCurrency', account: opened, currencies }),
  })
  // The order needs just the codes. The whole currencies stay in the state, because the
  // confirmation also shows their names.
  const open = () => send({ mode, data: { currencies: currencies.map(({ code }) => code) } })

  return (
    <Page title={t('stepper.account')}>
      <SessionGate session={session}>
        <CurrencyChoice
          mode={mode}
          heading={t('newIvtAccount.accountOpenTitle')}
          intro={t('newIvtAccount.accountOpenSubTitle')}
          chosen={currencies}
          onChange={setCurrencies}
          action={{ label: t('confirm'), loading: waiting, onPress: open }}
        />
      </SessionGate>
    </Page>
  )
}
