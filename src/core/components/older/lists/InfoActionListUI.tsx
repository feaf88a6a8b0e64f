/*
 * Turns each payment into a card that shows the beneficiary, currency and amount, all with the
 * same translated label on the button. A press hands the whole payment and its index to
 * `onSelect`, and without `actions` the list gets an empty array.
 */
import { useTranslation } from 'react-i18next'
import { ActionList } from '@/core/components/lists/ActionList'
import { InfoActionCard } from '@/core/components/lists/InfoActionCard'

type Payment = { beneficiary?: string; currency?: string; amount?: string }
type Props<Item> = { actions?: readonly Item[]; onSelect?: (payment: Item, index: number) => void }

/** A list of payments, each with a button to pay. */
export function InfoActionListUI<Item extends Payment>({ actions = [], onSelect }: Props<Item>) {
  const { t } = useTranslation()
  return (
    <ActionList
      data={actions}
      renderItem={({ item, index }) => (
        <InfoActionCard
          info={item.beneficiary}
          infoDetail={item.currency}
          infoDetailDesc={item.amount}
          action={t('kit.pay')}
          onSelect={() => onSelect?.(item, index)}
        />
      )}
    />
  )
}
