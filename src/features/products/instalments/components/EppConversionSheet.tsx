import { useState } from 'react'
import { View } from 'react-native'
import { spacing } from '@/core/components/spacing/Spacer'
import type { CardDetails, Transaction } from '../../shared/types'
import { ConvertToEppTile } from './ConvertToEppTile'
import { EppConversion } from './EppConversion'

type Props = {
  transaction: Transaction
  card: CardDetails
  /** Called when the sheet is closed after the purchase has been converted. */
  onConverted?: () => void
}

/** Stands under a purchase that the bank lets the customer repay in instalments, and leads through it. */
export function EppConversionSheet({ transaction, card, onConverted }: Props) {
  const [isOpen, setOpen] = useState(false)
  // Each opening starts clean.
  const [openings, setOpenings] = useState(0)

  const open = () => {
    setOpenings(openings + 1)
    setOpen(true)
  }
  const close = (isBooked: boolean) => {
    setOpen(false)
    if (isBooked) onConverted?.()
  }
  return (
    <View style={{ marginBottom: spacing.md }}>
      <ConvertToEppTile item={transaction} card={card} onPress={open} />
      {openings > 0 && (
        <EppConversion key={openings} visible={isOpen} transaction={transaction} card={card} onClose={close} />
      )}
    </View>
  )
}
