import type { BankRecord, BeneficiaryDetails } from '../../../src/features/beneficiaries/shared/vocabulary'
import { type CustomerRequest, refuse } from '../../answering'
import type { Customer } from '../../bank/model'
import { Fields } from '../../http/fields'
import { checkIban } from './banks'
import { countryOf } from './countries'
import { branchOfIban, OWN_BANK } from './directory'
import { beneficiariesOf, findAccount, type Saved, TRANSFER_CODES } from './list'

/** The checks before a beneficiary is added to a customer's list. */

type Service = {
  /** Refuses invalid details. Returns the fields that the bank adds or changes. */
  check: (details: BeneficiaryDetails, request: CustomerRequest) => Partial<BeneficiaryDetails> | void
  /** In milliseconds; by default that of transfers. */
  coolingPeriod?: number
}

const services = new Map<string, Service>()

/** Registers the service codes of billers or cards, with their check. */
export function beneficiaryService(codes: readonly string[], service: Service) {
  for (const code of codes) services.set(code, service)
}
export const serviceOf = (code: string) => services.get(code)

const TEXTS = `fullName finalName currency beneficiaryAccountType bankName bankCode bankBranchName bankCity bankState
  bankCountry bankCountryISO swiftCode routingCode routingCodeType addressLine1 addressLine2 addressLine3
  beneficiaryCity beneficiaryState beneficiaryPostalCode beneficiaryCountryOfResidence beneficiaryMobile
  beneficiaryEmail beneficiaryPassport beneficiaryRelationship documentNumber`.split(/\s+/)

/** The form-driven screens use other names for some fields and codes. */
const otherNames: Record<string, string> = {
  bankCountryISO: 'beneficiaryCountryISO',
  currency: 'beneficiaryCurrency',
  beneficiaryMobile: 'mobileNumber',
  beneficiaryPassport: 'documentNumber',
  beneficiaryRelationship: 'relationship',
}
const otherCodes: Record<string, string> = {
  'within-velmora': 'WAVA',
  local: 'LOCAL',
  international: 'INFT',
  'quick-remit': 'QRT',
}

/** The fields of a request that adds or changes a beneficiary. */
export const FIELDS = [
  'serviceTypeCode',
  'nickname',
  ...[
    ...['id', 'accountNumber', 'toBeEncrypted', 'bankSearchType', 'myAccInOtherBank', 'documentType', 'newVersion'],
    ...['existingBeneficiaryId', 'cancelPayLaterSI'],
    // The keys with which a toll account's PIN or a card's number is encrypted.
    ...['salikPinCode', 'dpPublicKeyIndex', 'dpRandomNumber'],
    ...TEXTS,
    ...Object.values(otherNames),
  ].map((name) => `${name}?`),
]

/**
 * The account and its bank may be sent separately, in `toBeEncrypted`. Missing details are undefined, so that saving them
 * over a beneficiary removes its own.
 */
export function readDetails({ all }: Fields): BeneficiaryDetails {
  const body = new Fields({ ...all, ...new Fields(all.toBeEncrypted).all })
  const textOf = (name: string) => body.text(name, body.text(otherNames[name] ?? name, '')).trim() || undefined
  const given: Partial<BeneficiaryDetails> = Object.fromEntries(TEXTS.map((name) => [name, textOf(name)]))
  const requestedCode = body.text('serviceTypeCode')
  const code = otherCodes[requestedCode] ?? requestedCode
  const quickRemit = TRANSFER_CODES.find((one) => one === `QR${given.bankCountryISO}`) ?? 'INFT'
  return {
    ...given,
    serviceTypeCode: code === 'QRT' ? quickRemit : code,
    nickname: body.text('nickname').trim(),
    accountNumber: body.text('accountNumber'),
    myAccInOtherBank: body.flag('myAccInOtherBank'),
  }
}

export const localBankOf = (iban: string): BankRecord =>
  branchOfIban(iban) ?? refuse('BN-1001', 'No bank in the UAE has this IBAN.')

const inUae = () => ({ bankCountryISO: 'AE', bankCountry: countryOf('AE').name })

beneficiaryService(['WAVA'], {
  check({ accountNumber }, { bank, customer }) {
    const { holder, account } = findAccount(bank, accountNumber) ?? refuse('TN-5100', 'There is no such account.')
    if (holder === customer) refuse('BN-4008', 'This is your own account.')
    const { number, currency } = account
    return { ...inUae(), accountNumber: number, currency, fullName: holder.facts.name, bankName: OWN_BANK }
  },
})

function atLocalBank(iban: string) {
  checkIban(iban, 'AE')
  const { bankName, swiftCode, bankCity } = localBankOf(iban)
  if (bankName === OWN_BANK) refuse('BN-4036', 'This IBAN is one of ours.')
  return { ...inUae(), bankName, swiftCode, bankCity }
}

beneficiaryService(['LOCAL'], { check: ({ accountNumber }) => ({ ...atLocalBank(accountNumber), currency: 'AED' }) })

/** Refuses details without a field that banks in the country require. */
function checkAttributes(details: Partial<BeneficiaryDetails>, country: string) {
  const { mandatoryAttributes = [] } = countryOf(country)
  const lacking = mandatoryAttributes.find(({ fieldName }) => !details[fieldName as keyof BeneficiaryDetails])
  if (lacking) refuse('INVALID_REQUEST', `${lacking.fieldName} is missing, which the country's banks ask for.`)
}

beneficiaryService(['INFT', 'QRIN', 'QRPK'], {
  check({ serviceTypeCode, accountNumber, bankCountryISO = '', currency, ...details }) {
    if (bankCountryISO === 'AE') {
      const bank = atLocalBank(accountNumber)
      checkAttributes(details, bankCountryISO)
      return { ...bank, currency: currency ?? 'USD' }
    }
    const { name, iban, routingCode, nativeCurrency, formattingRules = {} } = countryOf(bankCountryISO)
    const { accountNumberMinLength = 1, accountNumberMaxLength = 34 } = formattingRules
    if (iban?.required) checkIban(accountNumber, bankCountryISO)
    else if (accountNumber.length < accountNumberMinLength || accountNumber.length > accountNumberMaxLength)
      refuse('Internal', 'This is no account number of that country.')
    if (!details.fullName || !details.bankName) refuse('INVALID_REQUEST', 'The holder or the bank has no name.')
    if (serviceTypeCode === 'INFT' && !details.swiftCode && !details.routingCode)
      refuse('INVALID_REQUEST', 'The bank has no code.')
    if (routingCode && !iban && !new RegExp(routingCode.routingCodeRegex).test(details.routingCode ?? ''))
      refuse('INVALID_REQUEST', 'The routing code is missing or wrong.')
    checkAttributes(details, bankCountryISO)
    return { bankCountry: name, currency: currency ?? nativeCurrency, routingCodeType: routingCode?.code }
  },
})

export function checkDetails(details: BeneficiaryDetails, request: CustomerRequest): BeneficiaryDetails {
  const service = serviceOf(details.serviceTypeCode) ?? refuse('INVALID_REQUEST', 'There is no such service.')
  return { ...details, ...(service.check(details, request) as Partial<BeneficiaryDetails>) }
}

/**
 * An account may be listed once per service. A nickname must be unique among transfers, and among all other services.
 */
export function checkUnique(customer: Customer, details: BeneficiaryDetails, itself?: Saved) {
  const isTransfer = ({ serviceTypeCode }: BeneficiaryDetails) => TRANSFER_CODES.includes(serviceTypeCode)
  const others = beneficiariesOf(customer).filter((one) => one !== itself && isTransfer(one) === isTransfer(details))
  const { serviceTypeCode, accountNumber, nickname } = details
  if (others.some((one) => one.serviceTypeCode === serviceTypeCode && one.accountNumber === accountNumber))
    refuse('BN-4004', 'This account is in your list already.')
  if (others.some((one) => one.nickname.toLowerCase() === nickname.toLowerCase()))
    refuse('BN-4003', 'This nickname is taken.')
}
