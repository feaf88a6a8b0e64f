import type { Mail } from '@/core/files/fileTypes'
import { isValidEmail } from '@/core/utils/validators'

export type CustomerAccountInfo = { name: string; iban: string; accountNumber: string; swiftCode: string }

function emailDomainCheck(address: string, word: string) {
  const [, domain, more] = address.split('@')
  return more === undefined && Boolean(domain?.includes(word))
}

export const isEmailDomainBelongToVelmora = (address: string) => emailDomainCheck(address, 'velmora')
export const isValidHrEmailId = (address: string) => isValidEmail(address) && !isEmailDomainBelongToVelmora(address)

/** Plain text on every phone, so nothing that was typed can become markup. Employers read it, so it stays in English. */
export const hrMail = (
  to: string,
  contact: string,
  { name, accountNumber, iban, swiftCode }: CustomerAccountInfo,
): Mail => ({
  to,
  subject: 'Transfer my salary to Velmora Oza',
  body: [
    `Dear ${contact.trim() || 'HR'},`,
    'I request you to start transferring my salary/payroll to Velmora Oza immediately',
    'You can find all the necessary account details below:',
    `Account Holder Name: ${name}`,
    `Account Number:${accountNumber}`,
    `IBAN:${iban}`,
    `Swift Code:${swiftCode}`,
    'Please let me know if you have any queries.',
    'Thank you.',
  ].join('\n\n'),
})
