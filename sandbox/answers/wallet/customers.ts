import { toString as draw } from 'qrcode'
import { controls, customers } from '../../answering'
import type { Bank } from '../../bank/Bank'
import type { Customer } from '../../bank/model'
import { DAY } from '../../bank/numbers'
import { overdue } from '../identity/records'
import { codeOf } from './codes'
import { accountName, atBank, book, openWallet, openWalletFor, provider, type Wallet } from './wallets'

const SHOP = { name: 'Saffron Corner Cafe', city: 'Dubai', mobile: '561002003' }

function giveWallet(customer: Customer, bank: Bank, amount: number) {
  const wallet = openWalletFor(bank, customer)
  atBank(customer).walletId = wallet.id
  book(bank, wallet, {
    type: 'ADDED',
    amount,
    counterparty: accountName(customer.accounts[0]!),
    at: bank.clock() - 26 * DAY,
  })
  return wallet
}

customers.add(
  {
    userName: 'marwan',
    name: 'Marwan Idris',
    arabicName: 'مروان إدريس',
    gender: 'M',
    note: 'Has a Vevo wallet; his default one is at another bank.',
  },
  (customer, bank) => {
    // As in the browser's address book.
    customer.facts.mobile = '971563307418'
    Object.assign(giveWallet(customer, bank, 300), { isDefault: false, hasTwin: true })
  },
)

customers.add(
  {
    userName: 'shaikha',
    name: 'Shaikha Rashed',
    arabicName: 'شيخة راشد',
    note: 'Has a Vevo wallet with a long history and recent payees.',
  },
  (customer, bank) => {
    const wallet = giveWallet(customer, bank, 1500)
    const shop = openWallet(bank, SHOP)
    for (let days = 24; days > 0; days--) {
      const at = bank.clock() - days * DAY
      book(bank, wallet, { type: 'PAID', amount: 14 + (days % 4) * 4.5, counterparty: shop.name, at })
      if (days % 8 === 1)
        book(bank, wallet, { type: 'RECEIVED', amount: 60, counterparty: 'Marwan Idris', remarks: 'Lunch', at })
    }
    const { name, mobile } = bank.customer('marwan').facts
    atBank(customer).records.push({
      transactionType: 'P2PM',
      benName: name,
      benMobileNumber: `0${mobile.slice(-9)}`,
      amount: '25.00',
      balance: '',
      status: 'success',
    })
  },
)

customers.add({ userName: 'ghada', name: 'Ghada Nasser', arabicName: 'غادة ناصر', note: 'Has no Vevo wallet yet.' })

customers.add(
  {
    userName: 'sumaya',
    name: 'Sumaya Taleb',
    arabicName: 'سمية طالب',
    note: 'Has to update her details before she gets a Vevo wallet.',
  },
  overdue,
)

customers.add(
  { userName: 'badr', name: 'Badr Hamdan', arabicName: 'بدر حمدان', gender: 'M', note: 'His Vevo wallet is locked.' },
  (customer, bank) => Object.assign(giveWallet(customer, bank, 420), { isLocked: true }),
)

customers.add(
  {
    userName: 'shamsa',
    name: 'Shamsa Majid',
    arabicName: 'شمسة ماجد',
    note: 'Has to accept the new terms of her Vevo wallet.',
  },
  (customer, bank) => Object.assign(giveWallet(customer, bank, 150), { acceptedTerms: 1 }),
)

function exhibit(wallet: Wallet, amount?: number) {
  let picture = ''
  // With a callback this is synchronous.
  draw(codeOf(wallet, amount), { type: 'svg', width: 240 }, (_error, svg) => {
    picture = `data:image/svg+xml;base64,${Buffer.from(svg).toString('base64')}`
  })
  const kind = wallet.owner ? 'person' : 'shop'
  return { text: `${wallet.name} (${kind}), ${wallet.mobile}${amount ? `, AED ${amount}` : ''}`, picture }
}

controls.show('Wallet codes to scan', (bank) =>
  provider(bank).wallets.flatMap((wallet) =>
    wallet.owner ? [exhibit(wallet)] : [exhibit(wallet), exhibit(wallet, 42)],
  ),
)
