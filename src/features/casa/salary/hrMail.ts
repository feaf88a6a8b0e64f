import type { Mail } from '@/core/files/fileTypes'
import { isValidEmail } from '@/core/utils/validators'

export type CustomerAccountInfo = { name: string; iban: string; accountNumber: string; swiftCode: string }

function emailDomainCheck(address: string, word: string) {
  const [, domain, more] = address.split('@')
  return more === undefined && Boolean(domain?.includes(word))
}

const isEmailDomainBelongToVelmora = (address: string) => emailDomainCheck(address, 'velmora')
export const isValidHrEmailId = (address: string) => isValidEmail(address) && !isEmailDomainBelongToVelmora(address)

const escaped = (text: string) => text.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`)

/** In English, because employers read it. */
export function hrMail(
  to: string,
  contact: string,
  { name, accountNumber, iban, swiftCode }: CustomerAccountInfo,
): Mail {
  const lines = [
    `Dear ${contact.trim() || 'HR'},`,
    'I request you to start transferring my salary/payroll to Velmora Oza immediately.',
    'You can find all the necessary account details below:',
    `Account Holder Name: ${name}`,
    `Account Number: ${accountNumber}`,
    `IBAN: ${iban}`,
    `SWIFT Code: ${swiftCode}`,
    'Please let me know if you have any queries.',
    'Thank you.',
  ]
  return {
    to,
    subject: 'Transfer my salary to Velmora Oza',
    body: lines.map((line) => `   ${line}`).join('\n\n'),
    html: lines.map((line) => `<p>${escaped(line)}</p><br>`).join(''),
  }
}
