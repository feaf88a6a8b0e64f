import { useTranslation } from 'react-i18next'
import { rules, TextField, useForm } from '@/core/components'
import { cleanNumber } from '@/core/components/forms/textFormats'
import type { ApiFailure } from '@/core/state/requestState'
import { useLazyRead } from '@/core/state/useOrder'
import { getNicknameShape } from '@/features/beneficiaries/shared/beneficiaryFieldRules'
import { refuseIn } from '@/features/beneficiaries/shared/errorMap'
import { NicknameField } from '@/features/beneficiaries/shared/fields'
import { BillType, canDetectBill } from '../billerCodes'
import { billerComponent, getAccountNumberShape } from '../billerKits'
import { billDetection, salikPinEncryption } from '../state'
import type { BillerAccount } from '../types'

const PIN_LENGTH = 4

const fieldOfRefusal = { 'BP-4001': 'accountNumber', 'BP-4002': 'pin' } as const
const isOfField = (code?: string | null): code is keyof typeof fieldOfRefusal => (code ?? '') in fieldOfRefusal

/** Billers know phone numbers without the country code: "+971 50 123 4567" becomes 0501234567. */
const accountNumberOf = (text: string) =>
  cleanNumber(text)
    .replaceAll('-', '')
    .replace(/^(?:\+|00(?=971\d{8}))9710?/, '0')

/** The form for an account at any biller: its number, the PIN of a toll account, and a nickname if it is saved. */
export function useBillerAccountForm(serviceTypeCode: string, withNickname: boolean) {
  const { t } = useTranslation()
  const kit = billerComponent(serviceTypeCode)
  const isSalik = serviceTypeCode === BillType.RTA_SALIK
  const pinRule = t('myBillPayments.salikPinInvalid')
  const form = useForm(
    { accountNumber: '', pin: '', nickname: '' },
    {
      accountNumber: getAccountNumberShape(kit, t),
      pin: isSalik ? [rules.required(pinRule), rules.matches(/^\d{4}$/, pinRule)] : [],
      nickname: withNickname ? getNicknameShape(t) : [],
    },
    // The PIN is never kept, so it has to be entered again.
    { keeps: isSalik ? undefined : serviceTypeCode },
  )

  const onError = (error: ApiFailure, more: { tell: () => void }) => {
    const { errorCode } = error
    if (isOfField(errorCode)) form.refuse(fieldOfRefusal[errorCode], t(`codes.apiCodes.billPayment.${errorCode}`))
    else refuseIn(form, t)(error, more)
  }
  /** An account can be saved even if its bill can't be fetched, unless the biller refuses the account itself. */
  const isBlocking = (error?: ApiFailure) => !withNickname || isOfField(error?.errorCode)
  const encrypting = useLazyRead(salikPinEncryption)
  const detecting = useLazyRead(billDetection, {
    onError: (error, more) => isBlocking(error) && onError(error, more),
    onUnheard: (error, { tell }) => isBlocking(error) && tell(),
  })

  /** Checks the account with the biller if possible, and calls `next` with the PIN encrypted. */
  const submit = (next: (account: BillerAccount) => void) =>
    form.submit(async ({ accountNumber, pin, nickname }) => {
      const encrypted = isSalik ? await encrypting.send(pin) : undefined
      if (encrypted && !encrypted.ok) return
      const account = { serviceTypeCode, accountNumber, ...encrypted?.response }
      if (canDetectBill(serviceTypeCode)) {
        const detected = await detecting.send(account)
        if (!detected.ok && isBlocking(detected.error)) return
      }
      next(withNickname ? { ...account, nickname: nickname.trim() } : account)
    })

  const fields = (
    <>
      <TextField
        label={t(kit.label)}
        tip={t(kit.tip)}
        keyboardType={kit.accountNumber.keyboardType}
        autoCorrect={false}
        returnKeyType="done"
        {...form.text('accountNumber')}
        onChangeText={(text) => form.set('accountNumber', accountNumberOf(text))}
      />
      {isSalik && (
        <TextField
          label={t('myBillPayments.salikPin')}
          tip={t('myBillPayments.salikPinTip')}
          secureTextEntry
          showSecureText
          keyboardType="number-pad"
          maxLength={PIN_LENGTH}
          {...form.text('pin')}
          onChangeText={(text) => form.set('pin', cleanNumber(text))}
        />
      )}
      {withNickname && <NicknameField {...form.text('nickname')} />}
    </>
  )
  return { fields, submit, onError, waiting: encrypting.waiting || detecting.waiting }
}
