import { useTranslation } from 'react-i18next'
import { PageFooter } from '@/core/components'
import { SourcePicker } from '@/core/journey/SourcePicker'
import { isCardSource, sourceId, unlessActive } from '@/core/journey/sources'
import { useSource } from '@/core/journey/useSource'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { isCcyXauXag, type TransferSource } from '../../shared/vocabulary'
import { unlessFunded } from '../sourceRules'
import type { AccountChoice, PaymentSourceSelection } from '../types'

type Props = { sources: PaymentSourceSelection; onContinue: (choice: AccountChoice) => void }

/** The choice of two own accounts. Choosing the same account for both sides clears the other side. */
export function OwnAccountsView({ sources, onContinue }: Props) {
  const { t } = useTranslation()
  const { suggestedAccount: suggested } = sources.source
  const accounts = sources.source.accounts.filter((one) => !isCardSource(one))
  const [chosen, setSource] = useSource(accounts, { suggested, whyNot: unlessFunded })
  const [picked, setDestination] = useKept<TransferSource>(CUSTOMER, 'destination')
  const destination =
    picked && sources.destination.accounts?.find((one) => !unlessActive(one) && sourceId(one) === sourceId(picked))
  const isDestination = (account?: TransferSource) =>
    Boolean(account && destination && sourceId(account) === sourceId(destination))
  const source = isDestination(chosen) ? undefined : chosen
  const isMetalToMetal = isCcyXauXag(source?.currency) && isCcyXauXag(destination?.currency)

  const chooseSource = (account: TransferSource) => {
    if (isDestination(account)) setDestination(undefined)
    setSource(account)
  }
  const next = () =>
    source && destination && onContinue({ financialTxnNumber: sources.financialTxnNumber, source, destination })

  return (
    <>
      <SourcePicker
        label={t('moneyTransfer.account.accountSelector.source.title')}
        sources={accounts}
        value={source}
        onChange={chooseSource}
        whyNot={unlessFunded}
      />
      <SourcePicker
        label={t('moneyTransfer.account.accountSelector.destination.title')}
        sources={sources.destination.accounts}
        value={destination}
        onChange={setDestination}
        whyNot={unlessActive}
        empty={t('moneyTransfer.account.accountSelector.noAnotherAccount')}
        error={isMetalToMetal ? t('moneyTransfer.account.metalToMetal') : undefined}
      />
      <PageFooter
        action={{
          label: t('moneyTransfer.account.submit'),
          disabled: !source || !destination || isMetalToMetal,
          onPress: next,
        }}
      />
    </>
  )
}
