import { useState } from 'react'
import { Button, Sheet, TextField } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { inDirhams } from '../formats'
import '../texts'

type Props = {
  /** The plan's price without a code. */
  total: number
  /** What the insurer's own discount is taken off, too. */
  fullTotal?: number
  /** Gives the price with the code, false when the code is not good for this plan, or nothing when nobody has said so. */
  priceWith: (code: string) => Promise<number | false | undefined>
  isChecking: boolean
  isProceeding: boolean
  /** Gets the code only if it was accepted. */
  onProceed: (code?: string) => void
  onDismiss: () => void
}

/** Asks for a promotion code for one plan. It is open while it is drawn, so a discount never outlives its plan. */
export function PromoCodeSheet({
  total,
  fullTotal = total,
  priceWith,
  isChecking,
  isProceeding,
  onProceed,
  onDismiss,
}: Props) {
  const w = useTexts('codes.insuranceOnboarding.quotation.motorInsurance')
  const common = useTexts('codes.insuranceOnboarding')
  const [code, setCode] = useState('')
  const [checked, setChecked] = useState<{ code: string; price: number | false }>()
  const answer = checked?.code === code ? checked : undefined
  const apply = async () => {
    const price = code ? await priceWith(code) : undefined
    if (price !== undefined) setChecked({ code, price })
  }
  // A code that was typed is never passed over in silence: the customer first sees what it is worth.
  const proceed = () => (code && !answer ? apply() : onProceed(answer?.price ? code : undefined))
  return (
    <Sheet
      visible
      onDismiss={onDismiss}
      title={w('havePromo')}
      action={{
        label: w('proceedPayment'),
        onPress: proceed,
        loading: isProceeding,
        disabled: isChecking,
      }}
    >
      <TextField
        label={w('enterCode')}
        value={code}
        onChangeText={setCode}
        onSubmitEditing={apply}
        autoCapitalize="characters"
        autoCorrect={false}
        error={answer && !answer.price && common('invalidCode')}
      />
      {!answer?.price && (
        <Button link loading={isChecking} onPress={apply}>
          {w('apply')}
        </Button>
      )}
      <ReviewList
        rows={
          answer?.price
            ? [
                { label: w('youSaved'), value: inDirhams(fullTotal - answer.price) },
                { label: w('discounted'), value: inDirhams(answer.price), strong: true },
              ]
            : [{ label: common('payment.totalPremium'), value: inDirhams(total), strong: true }]
        }
      />
    </Sheet>
  )
}
