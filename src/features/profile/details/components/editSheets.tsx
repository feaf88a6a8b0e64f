import { useTranslation } from 'react-i18next'
import { rules, Sheet, TextField, useForm } from '@/core/components'
import { digitsOf } from '@/core/components/forms/textFormats'
import { fillPattern, RegEx } from '@/core/utils/validators'
import type { EmailType, ProfileChange } from '../state'

type Props = { show: boolean; onDismiss: () => void }

export function EditPhoneSheet({ show, onDismiss, onEditPhone }: Props & { onEditPhone: (number: string) => void }) {
  const { t } = useTranslation()
  const digits = fillPattern(RegEx.NUMERIC_LIMIT, { min: 6, max: 15 })
  const form = useForm(
    { phoneNumber: '' },
    {
      phoneNumber: [
        rules.required(t('validation.cannotBeEmpty')),
        rules.matches(digits, t('validation.phoneValidationError')),
      ],
    },
    { keeps: false },
  )
  return (
    <Sheet
      visible={show}
      onDismiss={onDismiss}
      title={t('updateProfile.editPhoneTitle')}
      action={{
        label: t('updateProfile.doneCta'),
        onPress: form.submit(({ phoneNumber }) => onEditPhone(phoneNumber)),
      }}
    >
      <TextField
        label={t('updateProfile.phoneLabel')}
        keyboardType="number-pad"
        returnKeyType="done"
        maxLength={20}
        {...form.text('phoneNumber')}
        onChangeText={(text) => form.set('phoneNumber', digitsOf(text))}
      />
    </Sheet>
  )
}

/** The address has to be typed twice, and can't be pasted: with a mistake, a stranger would get the customer's mail. */
const typedByHand = {
  keyboardType: 'email-address',
  autoCapitalize: 'none',
  autoComplete: 'off',
  importantForAutofill: 'no',
  returnKeyType: 'done',
  contextMenuHidden: true,
} as const

type EmailProps = Props & { emailType: EmailType; onEditEmail: (change: ProfileChange) => void }

export function EditEmailSheet({ show, emailType, onDismiss, onEditEmail }: EmailProps) {
  const { t } = useTranslation()
  const form = useForm(
    { address: '', again: '' },
    {
      address: [rules.required(), rules.matches(new RegExp(RegEx.EMAIL), t('validation.email')), rules.atMost(40)],
      again: [rules.required(), (again, { address }) => again !== address && t('updateProfile.emailsDonNotMatch')],
    },
    { keeps: false },
  )
  const change = (address: string) => {
    form.set('address', address)
    form.set('again', '')
  }
  return (
    <Sheet
      visible={show}
      onDismiss={onDismiss}
      title={t(`updateProfile.edit${emailType}Title`)}
      action={{
        label: t('updateProfile.doneCta'),
        onPress: form.submit(({ address }) => onEditEmail({ [emailType]: address.toLowerCase() })),
      }}
    >
      <TextField
        label={t(`updateProfile.${emailType}Label`)}
        {...typedByHand}
        {...form.text('address')}
        onChangeText={change}
      />
      <TextField label={t(`updateProfile.${emailType}ConfirmLabel`)} {...typedByHand} {...form.text('again')} />
    </Sheet>
  )
}
