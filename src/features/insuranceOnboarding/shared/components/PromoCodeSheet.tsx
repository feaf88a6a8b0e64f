import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button, Sheet, TextField } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { inDirhams } from '../formats'
import '../texts'

type Props = {
  /** The plan's price without a code. */
  total: number
  /** The price before the insurer's own discount. */
  fullTotal?: number
  /** Returns the price with the code, false if it isn't valid for this plan, or undefined if the check failed. */
  priceWith: (code: string) => Promise<number | false | undefined>
  isChecking: boolean
  isProceeding: boolean
  /** Called with the code only if it was accepted. */
  onProceed: (code?: string) => void
  onDismiss: () => void
}

/** Asks for a promotion code for one plan. The sheet is open while mounted, so a discount can't reach another plan. */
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
  // Checks a new code first, so that the customer sees its price before continuing.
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
        error={answer && !answer.price ? common('invalidCode') : undefined}
      />
      <View style={styles.price}>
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
      </View>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  // As high as the button with the price, so that the field stays in place once the code is accepted.
  price: { minHeight: 106, gap: spacing.md },
})
