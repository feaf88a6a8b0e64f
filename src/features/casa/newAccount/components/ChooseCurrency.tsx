import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { EmptyState, InfoMessageRow, Page, RadioField, SkeletonRows } from '@/core/components'
import type { TextKey } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { goToTopOfStack } from '@/core/navigation/navigationService'
import type { Order } from '@/core/state/defineRequest'
import type { AccountProduct } from '@/features/products/holdings/types'
import { useAccLoanDep } from '@/features/products/holdings/useProductSummary'
import { CurrencyMark } from '../../shared/cards'
import { useConsents } from '../../shared/consents'
import { type KeyFactsKey, RenderDepositTAndC } from '../../shared/termsLinks'
import type { InCurrency, OpenedAccount } from '../state'
import { type OpenedRoute, useOpening } from '../useOpening'

type Props = {
  texts: `codes.casa.products.${'tamsaSaverAccount' | 'tamsaSaverPlusAccount' | 'foreignCurrencyAccount'}.screen2`
  /** The text key of each currency's name. */
  currencies: Record<string, TextKey>
  heldOf: (accounts: AccountProduct[]) => readonly { currency: string }[]
  keyFacts: KeyFactsKey
  order: Order<InCurrency, OpenedAccount>
  success: OpenedRoute
}

/** Offers the currencies in which the customer doesn't have the product yet, and opens it in the chosen one. */
export function ChooseCurrency({ texts, currencies, heldOf, keyFacts, order, success }: Props) {
  const { t } = useTranslation()
  const all = useTexts('codes.casa.products')
  const text = useTexts(texts)
  const { accountProducts, loading } = useAccLoanDep('ifMissing')
  const held = heldOf(accountProducts)
  const [chosen, setChosen] = useState('')
  const { isGiven, boxes } = useConsents({ terms: RenderDepositTAndC, keyFacts })
  const { send, waiting } = useOpening(order, success, chosen)
  const options = Object.entries(currencies)
    .filter(([code]) => !held.some(({ currency }) => currency === code))
    .map(([code, name]) => ({
      value: code,
      label: code,
      text: t(name),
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
      {loading && !accountProducts.length ? (
        <SkeletonRows />
      ) : (
        <RadioField options={options} value={chosen} onChange={setChosen} />
      )}
      <InfoMessageRow infoMessage={text('cardContent')} />
    </Page>
  )
}
