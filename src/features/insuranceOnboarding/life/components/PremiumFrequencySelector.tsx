import { useTranslation } from 'react-i18next'
import { Button, InfoMessageRow, RadioField } from '@/core/components'
import { RefreshIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import type { RequestState } from '@/core/state/requestState'
import { inDirhams } from '../../shared/formats'

export const MONTHLY = 'MONTHLY'
export const YAERLY = 'YAERLY'
export type Frequency = typeof MONTHLY | typeof YAERLY

type Props = {
  monthlyPrice: number
  yearlyPrice: number
  canAfford: (premium: number) => boolean
  /** The loading state of the accounts and cards. */
  sources: RequestState & { retry: () => void }
  value: Frequency
  handlePaymentMod: (frequency: Frequency) => void
}

/** Disables a frequency if no account or card can pay its premium. */
export function PremiumFrequencySelector({
  monthlyPrice,
  yearlyPrice,
  canAfford,
  sources,
  value,
  handlePaymentMod,
}: Props) {
  const w = useTexts('codes.insuranceOnboarding.policyDetails')
  const { t } = useTranslation()
  const option = (frequency: Frequency, text: 'monthly' | 'yearly', price: number) => ({
    value: frequency,
    label: w(text, { amount: inDirhams(price) }),
    disabled: !canAfford(price),
  })
  const shortfall = canAfford(monthlyPrice) ? 'insufficient_yearly' : 'insufficient_balance'
  return (
    <>
      <RadioField
        label={w('frequency')}
        value={value}
        onChange={handlePaymentMod}
        options={[option(MONTHLY, 'monthly', monthlyPrice), option(YAERLY, 'yearly', yearlyPrice)]}
      />
      {!sources.loading && !canAfford(yearlyPrice) && (
        <InfoMessageRow infoMessage={w(sources.error ? 'no_cards_accounts' : shortfall)} />
      )}
      {!!sources.error && !sources.loading && (
        <Button link icon={<RefreshIcon />} onPress={sources.retry}>
          {t('common.tryAgain')}
        </Button>
      )}
    </>
  )
}
