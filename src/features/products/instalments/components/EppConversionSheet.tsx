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
  /** Draws the purchases; `offer` gives what stands under one that the bank lets the customer repay in instalments. */
  children: (offer: (transaction: Transaction) => ReactElement) => ReactNode
}

/**
 * Leads from a purchase to its instalments. It stands around the list, whose rows make way for new purchases while the
 * customer chooses a plan.
 */
export function EppConversionSheet({ card, onConverted, children }: Props) {
  const [isOpen, setOpen] = useState(false)
  // Each opening starts clean.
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
