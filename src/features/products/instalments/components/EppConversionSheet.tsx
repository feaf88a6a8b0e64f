import { type ReactElement, type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { spacing } from '@/core/components/spacing/Spacer'
import type { CardDetails, Transaction } from '../../shared/types'
import { ConvertToEppTile } from './ConvertToEppTile'
import { EppConversion } from './EppConversion'

type Props = {
  card: CardDetails
  /** Called when the sheet is closed after the purchase has been converted. */
  onConverted?: () => void
  /** Renders the purchases. `offer` returns the tile for a purchase that can be repaid in instalments. */
  children: (offer: (transaction: Transaction) => ReactElement) => ReactNode
}

/**
 * Lets the customer convert purchases into instalments. It wraps the whole list, because a row may be unmounted by new
 * purchases while the customer chooses a plan.
 */
export function EppConversionSheet({ card, onConverted, children }: Props) {
  const [isOpen, setOpen] = useState(false)
  // `times` is the sheet's key, which resets it on every opening.
  const [opened, setOpened] = useState<{ transaction: Transaction; times: number }>()

  const offer = (transaction: Transaction) => (
    <View style={{ marginBottom: spacing.md }}>
      <ConvertToEppTile
        item={transaction}
        card={card}
        onPress={() => {
          setOpened((before) => ({ transaction, times: (before?.times ?? 0) + 1 }))
          setOpen(true)
        }}
      />
    </View>
  )
  const close = (isBooked: boolean) => {
    setOpen(false)
    if (isBooked) onConverted?.()
  }
  return (
    <>
      {children(offer)}
      {opened && (
        <EppConversion
          key={opened.times}
          visible={isOpen}
          transaction={opened.transaction}
          card={card}
          onClose={close}
        />
      )}
    </>
  )
}
