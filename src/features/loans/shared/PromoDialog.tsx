import { Sheet, TextField, useForm } from '@/core/components'
import { GiftIcon } from '@/core/components/icons/drawings'
import type { Outcome } from '@/core/state/defineRequest'
import { RegEx } from '@/core/utils/validators'
import { refusalText } from './journey'
import { useLoanTranslation } from './useLoanTranslation'

const PROMO_CODE = new RegExp(RegEx.ALPHA_NUMERIC_LIMIT.replace('min', '1').replace('max', '15'))

type Props = {
  onDismiss: () => void
  /** The sheet closes if this succeeds. */
  applyPromo: (code: string) => Promise<Outcome<unknown>>
  waiting: boolean
}

export function PromoDialog({ onDismiss, applyPromo, waiting }: Props) {
  const lt = useLoanTranslation()
  const form = useForm(
    { promoCode: '' },
    { promoCode: (code) => !PROMO_CODE.test(code) && lt('labels.invalidPromoCode') },
    { keeps: false },
  )
  const apply = form.submit(async ({ promoCode }) => {
    const outcome = await applyPromo(promoCode)
    if (outcome.ok) onDismiss()
    else form.refuse('promoCode', refusalText(lt, outcome.error ?? {}))
  })
  return (
    <Sheet
      visible
      onDismiss={onDismiss}
      icon={<GiftIcon />}
      title={lt('labels.promoCode')}
      secondary={{ label: lt('actions.close'), onPress: onDismiss }}
      action={{ label: lt('actions.apply'), onPress: apply, disabled: !form.isValid, loading: waiting }}
    >
      <TextField
        label={lt('labels.promoCode')}
        maxLength={15}
        autoCapitalize="characters"
        autoCorrect={false}
        returnKeyType="done"
        {...form.text('promoCode')}
      />
    </Sheet>
  )
}
