import { useState } from 'react'
import { EmptyState, InfoMessageRow, Page, RadioField } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { goToTopOfStack } from '@/core/navigation/navigationService'
import type { RouteName } from '@/core/navigation/screenProps'
import type { Order } from '@/core/state/defineRequest'
import type { AccountProduct } from '@/features/products/holdings/types'
import { useAccLoanDep } from '@/features/products/holdings/useProductSummary'
import { CurrencyMark } from '../../shared/cards'
import { useConsents } from '../../shared/consents'
import { type KeyFactsKey, RenderDepositTAndC } from '../../shared/termsLinks'
import '../../shared/texts'
import type { InCurrency, OpenedAccount } from '../state'
import '../texts'
import { useOpening } from '../useOpening'

type Props = {
  product: 'tamsaSaverAccount' | 'tamsaSaverPlusAccount' | 'foreignCurrencyAccount'
  /** Each currency with its name's key, under `names`. */
  currencies: Record<string, string>
  names?: string
  heldOf: (accounts: AccountProduct[]) => readonly { currency: string }[]
  keyFacts: KeyFactsKey
  order: Order<InCurrency, OpenedAccount>
  success: RouteName
}

/** Offers the currencies in which the customer doesn't hold the product yet, and opens it in one. */
export function ChooseCurrency({
  product,
  currencies,
  names = 'screen2.currenices',
  heldOf,
  keyFacts,
  order,
  success,
}: Props) {
  const all = useTexts('codes.casa.products')
  const text = useTexts(`codes.casa.products.${product}.screen2`)
  const held = heldOf(useAccLoanDep().accountProducts)
  const [chosen, setChosen] = useState('')
  const { isGiven, boxes } = useConsents({ terms: RenderDepositTAndC, keyFacts })
  const { send, waiting } = useOpening(order, success, chosen)
  const options = Object.entries(currencies)
    .filter(([code]) => !held.some(({ currency }) => currency === code))
    .map(([code, name]) => ({
      value: code,
      label: code,
      text: all(`${product}.${names}.${name}`),
      icon: <CurrencyMark currency={code} />,
    }))

  if (!options.length)
    return (
      <Page title={text('heading')}>
        <EmptyState
          title={all('allCurrenciesHeld')}
          action={{ label: all('otherAccounts'), onPress: goToTopOfStack }}
        />
      </Page>
    )
  return (
    <Page
      title={text('heading')}
      heading={text('title')}
      footer={boxes}
      action={{
        label: text('buttonLabel'),
        onPress: () => send({ accountCurrency: chosen }),
        disabled: !isGiven || !chosen,
        loading: waiting,
      }}
    >
      <RadioField options={options} value={chosen} onChange={setChosen} />
      <InfoMessageRow infoMessage={text('cardContent')} />
    </Page>
  )
}
