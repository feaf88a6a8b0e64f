import { useState } from 'react'
import { View } from 'react-native'
import { spacing } from '@/core/components/spacing/Spacer'
import { useAppSelector } from '@/core/state/useAppSelector'
import type { CardDetails, Transaction } from '../../types'
import { ConvertToEppTile } from './ConvertToEppTile'
import { DismissableSlideUpModal } from './DismissableSlideUpModal'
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
  const [isConverted, setConverted] = useState(false)
  const isBooking = useAppSelector((state) => state.creditCards.maintenance.epp.booking.loading)

  const close = () => {
    setOpen(false)
    if (isConverted) onConverted?.()
  }
  return (
    <View style={{ marginBottom: spacing.md }}>
      <ConvertToEppTile item={transaction} card={card} onPress={() => setOpen(true)} />
      <DismissableSlideUpModal topbar visible={isOpen} dismissable={!isBooking} onDismiss={close}>
        <EppConversion transaction={transaction} card={card} onBooked={() => setConverted(true)} onClose={close} />
      </DismissableSlideUpModal>
    </View>
  )
}
