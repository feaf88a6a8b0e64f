import type { Wallet } from './wallets'

/**
 * A payment code is a list of fields: a two-digit tag, a two-digit length and the value. Only codes of persons have the
 * tag 01.
 */
export function codeOf({ id, name, city, owner }: Wallet, amount = 0) {
  const fields = [
    ['00', '01'],
    ['01', owner && (amount ? '12' : '11')],
    ['26', id],
    ['53', '784'],
    ['54', amount > 0 && amount.toFixed(2)],
    ['58', 'AE'],
    ['59', name],
    ['60', city],
  ] as const
  return fields.map(([tag, value]) => (value ? tag + String(value.length).padStart(2, '0') + value : '')).join('')
}

/** Returns undefined if the text is no payment code. */
export function readCode(text: string) {
  const fields = new Map<string, string>()
  for (let rest = text; rest; ) {
    if (!/^\d{4}/.test(rest)) return undefined
    const end = 4 + Number(rest.slice(2, 4))
    fields.set(rest.slice(0, 2), rest.slice(4, end))
    rest = rest.slice(end)
  }
  const walletId = fields.get('26')
  return walletId ? { walletId, amount: fields.get('54') } : undefined
}
