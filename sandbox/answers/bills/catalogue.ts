/*
 * Answers three requests: for the flat list of services with their rules, for a tree of
 * categories, providers and service codes, and for the customer's saved billers. The first two
 * come straight from the shared service table, so an entry added there shows up in both, except
 * that the tree leaves out card entries. The saved list starts from the customer's beneficiaries,
 * drops those with a transfer code, and joins the rest with category and service type by code.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { BillBeneficiary, BillerEntry, BillerService, RechargeBiller } from '../../../src/features/bills/types'
import { answers } from '../../answering'
import { beneficiariesOf, recordOf, type Saved, TRANSFER_CODES } from '../beneficiaries/list'
import { BILLER_CODES, billers, serviceFor, services } from './billers'

/** The available billers, and the customer's saved ones. */

answers.on('GET', Endpoints.BILL_PAYMENT_SERVICE_TYPES_ENDPOINT, ['categoryType'], (): BillerService[] => services)

/** The names of services by code, for billers with several services. */
const names: Record<string, string> = {
  ETAS: 'Al Shamil',
  ETEV: 'E-Vision',
  ETWR: 'Wasel Recharge',
  ETYR: 'Yearly Renewal',
  ETMPGSM: 'GSM (Postpaid mobile)',
  ETMPDEL: 'Landline',
  ETMPELIFE: 'eLife',
  DUPG: 'Pay as you go - More time',
  DUMPGSM: 'Monthly plan - GSM Mobile',
  DUMPLND: 'Monthly plan - Landline',
}
/**
 * A Set keeps the order of first insertion, so categories and providers appear in the order of the
 * service table.
 */
const distinct = (values: (string | undefined)[]) => [...new Set(values)].filter((one) => one !== undefined)

/**
 * Subtypes replace their parent code here, as an account is saved under the subtype. A provider
 * with a single code, such as DEWA, gets an empty service list.
 */
function entryOf(name: string): BillerEntry {
  const codes = services
    .filter((one) => one.serviceGroup === name)
    .flatMap((one) => one.subTypes ?? one.serviceTypeCode)
  // A code without an entry in the names, such as AADC, is shown as the code itself.
  const serviceTypes = codes.length > 1 ? codes.map((code) => ({ code, name: names[code] ?? code })) : []
  return { name, code: codes[0]!, serviceTypes }
}

answers.on('GET', Endpoints.RECHARGE_BILL_PAYMENTS_ENDPOINT, [], (): { content: RechargeBiller[] } => {
  const groupsOf = (name: string) =>
    distinct(billers.map((one) => (one.category === name ? one.serviceGroup : undefined)))
  const categories = distinct(billers.map(({ category }) => category))
  return { content: categories.map((name) => ({ name, beneficiaryTypes: groupsOf(name).map(entryOf) })) }
})

/** A card's full number never leaves the bank: the card is paid by the beneficiary's id. */
function asBiller(saved: Saved, now: number): BillBeneficiary {
  const { category, serviceType } = serviceFor(saved.serviceTypeCode) ?? {}
  const record = { ...recordOf(saved, now), salikPinCode: saved.salikPinCode, category, serviceType }
  // Card codes are missing from BILLER_CODES, so only billers return here with their full account
  // number. For a card, the masked text then replaces the number that the record brought along:
  // one ending in 1234 becomes "**** 1234".
  if (BILLER_CODES.includes(saved.serviceTypeCode)) return record
  const maskedCardNumber = `**** ${saved.accountNumber.slice(-4)}`
  return { ...record, accountNumber: maskedCardNumber, maskedCardNumber }
}

answers.on('GET', Endpoints.MY_BENEFICIARES_ENDPOINT, ['categoryType'], ({ bank, customer }): BillBeneficiary[] =>
  beneficiariesOf(customer)
    .filter(({ serviceTypeCode }) => !TRANSFER_CODES.includes(serviceTypeCode))
    .map((saved) => asBiller(saved, bank.clock())),
)
