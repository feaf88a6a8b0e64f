import { openOutside } from '@/core/platform/openOutside'

export const callNumber = (number: string) => openOutside(`tel:${number.replace(/[^\d+]/g, '')}`)
export const sendEmail = (address: string, subject = '') =>
  openOutside(`mailto:${address}?subject=${encodeURIComponent(subject)}`)

/** Opens a WhatsApp chat with a mobile number, which may lack the country code. */
export function sendWhatsAppReminder(number: string, text: string) {
  const digits = number.replace(/\D/g, '').replace(/^00/, '')
  const international = digits.startsWith('0') || digits.length === 9 ? `971${digits.replace(/^0/, '')}` : digits
  return openOutside(`https://wa.me/${international}?text=${encodeURIComponent(text)}`)
}
