import { Endpoints } from '../../../src/core/network/endpoints'
import { fallbackNames, isCardBiller } from '../../../src/features/bills/billerCodes'
import type { BillBeneficiary, BillerEntry, BillerService, RechargeBiller } from '../../../src/features/bills/types'
import { answers } from '../../answering'
import { beneficiariesOf, recordOf, type Saved, TRANSFER_CODES } from '../beneficiaries/list'
import { serviceFor, services } from './billers'

/** Whom one can pay, and whom a customer has saved. */

answers.on('GET', Endpoints.BILL_PAYMENT_SERVICE_TYPES_ENDPOINT, ['categoryType'], (): BillerService[] => services)

const names: Record<string, string> = Object.assign({}, ...Object.values(fallbackNames))
const distinct = (values: (string | undefined)[]) => [...new Set(values)].filter((one) => one !== undefined)

function entryOf(name: string): BillerEntry {
  const codes = services
    .filter((one) => one.serviceGroup === name)
    .flatMap((one) => one.subTypes ?? one.serviceTypeCode)
  const serviceTypes = codes.length > 1 ? codes.map((code) => ({ code, name: names[code] ?? code })) : []
  return { name, code: codes[0]!, serviceTypes }
}

answers.on('GET', Endpoints.RECHARGE_BILL_PAYMENTS_ENDPOINT, [], (): { content: RechargeBiller[] } => {
  const billers = services.filter(({ serviceTypeCode }) => !isCardBiller(serviceTypeCode))
  const groupsOf = (name: string) =>
    distinct(billers.map((one) => (one.category === name ? one.serviceGroup : undefined)))
  const categories = distinct(billers.map(({ category }) => category))
  return { content: categories.map((name) => ({ name, beneficiaryTypes: groupsOf(name).map(entryOf) })) }
})

/** A card's number never leaves the bank whole: it is paid by the beneficiary's id. */
function asBiller(saved: Saved, now: number): BillBeneficiary {
  const { category, serviceType } = serviceFor(saved.serviceTypeCode) ?? {}
  const record = { ...recordOf(saved, now), salikPinCode: saved.salikPinCode, category, serviceType }
  if (!isCardBiller(saved.serviceTypeCode)) return record
  const maskedCardNumber = `**** ${saved.accountNumber.slice(-4)}`
  return { ...record, accountNumber: maskedCardNumber, maskedCardNumber }
}

answers.on('GET', Endpoints.MY_BENEFICIARES_ENDPOINT, ['categoryType'], ({ bank, customer }): BillBeneficiary[] =>
  beneficiariesOf(customer)
    .filter(({ serviceTypeCode }) => !TRANSFER_CODES.includes(serviceTypeCode))
    .map((saved) => asBiller(saved, bank.clock())),
)
