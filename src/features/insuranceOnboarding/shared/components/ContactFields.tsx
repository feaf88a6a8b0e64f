import type { ComponentProps } from 'react'
import { TextField } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { digitsOfContact } from '@/features/transfers/mobile/numbers'
import type { InsuranceProfile } from '../state'
import '../texts'

type Contact = { fullName: string; mobile: string; email: string }

export const contactOf = ({ name = '', mobile = '', primaryEmail = '' }: InsuranceProfile): Contact => ({
  fullName: name,
  mobile: digitsOfContact(mobile) ?? '',
  email: primaryEmail,
})

type Props = {
  text: (name: keyof Contact) => ComponentProps<typeof TextField>
  longestName?: number
}

/** The name and the contact details that every insurer's form asks for. */
export function ContactFields({ text, longestName = 50 }: Props) {
  const w = useTexts('codes.insuranceOnboarding.customerDetails')
  return (
    <>
      <TextField label={w('fullName')} maxLength={longestName} autoCapitalize="words" {...text('fullName')} />
      <TextField label={w('mobile')} prefix="+971" keyboardType="number-pad" maxLength={9} {...text('mobile')} />
      <TextField label={w('email')} keyboardType="email-address" autoCapitalize="none" {...text('email')} />
    </>
  )
}
