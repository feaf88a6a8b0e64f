import { type ReactNode, useId } from 'react'
import { useTranslation } from 'react-i18next'
import { PageFooter } from '@/core/components'
import { isShort, SourcePicker } from '@/core/journey/SourcePicker'
import { type Source, sourceId, unlessActive } from '@/core/journey/sources'
import { useSource } from '@/core/journey/useSource'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_RAMADAN_DONATION_SUCCESS } from '@/core/navigation/routeNames'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { formattedNumber, getCurrencyFormattedString } from '@/core/utils/amounts'
import { charityAccounts } from '@/features/charities/state'
import { limitError } from '../amounts'
import { submitRamadanDonation } from '../state'

export const currency = 'AED'

type Props = {
  amount: string
  /** The account that an earlier step has chosen. */
  chosen?: Source
  children?: (source: Source | undefined) => ReactNode
}

/** The account to debit, and the button that donates. */
export function DonationSource({ amount, chosen, children }: Props) {
  const { t } = useTranslation()
  const visit = useId()
  const listing = useRead(charityAccounts)
  const sources = listing.response?.accounts?.filter((account) => account.currency === currency)
  const [source, setSource] = useSource(sources, {
    suggested: chosen ?? listing.response?.suggestedAccount,
    whyNot: unlessActive,
    // Each visit starts with the earlier step's account, not with one that was chosen here before.
    name: chosen && visit,
  })
  const { send, waiting } = useOrder(submitRamadanDonation, {
    errorSection: 'donation',
    onSuccess: (_, given) =>
      finishJourney(ROUTE_RAMADAN_DONATION_SUCCESS, { debitAmount: formattedNumber(given.amount) }),
  })
  const isValid = !limitError(t, amount)
  const needs = { amount, currency }
  return (
    <>
      <SourcePicker
        state={listing}
        sources={sources}
        value={source}
        onChange={setSource}
        whyNot={unlessActive}
        needs={needs}
      />
      <PageFooter
        action={{
          label: t('codes.oza.ramadanDonation.selectAmount.button', {
            amount: isValid ? getCurrencyFormattedString(amount, currency) : '',
          }).trim(),
          disabled: !isValid || !source || isShort(source, needs),
          loading: waiting,
          onPress: () => source && send({ amount: Number(amount), fromAccount: sourceId(source) }),
        }}
      />
      {children?.(source)}
    </>
  )
}
