import type { BankRecord, BeneficiaryDetails } from '../../../src/features/beneficiaries/shared/vocabulary'
import { type CustomerRequest, refuse } from '../../answering'
import type { Customer } from '../../bank/model'
import { Fields } from '../../http/fields'
import { checkIban } from './banks'
import { countryOf } from './countries'
import { branchOfIban, OWN_BANK } from './directory'
import { beneficiariesOf, findAccount, type Saved, TRANSFER_CODES } from './list'

/** What the bank checks before it takes somebody into a customer's list. */

type Service = {
  /** Refuses what is wrong, and gives what the bank adds to the record or writes otherwise. */
  check: (details: BeneficiaryDetails, request: CustomerRequest) => Partial<BeneficiaryDetails> | void
  /** In milliseconds, when it is not that of transfers. */
  coolingPeriod?: number
}

const services = new Map<string, Service>()

/** Makes the service codes of billers or cards known, with their own check. */
export function beneficiaryService(codes: readonly string[], service: Service) {
  for (const code of codes) services.set(code, service)
}
export const serviceOf = (code: string) => services.get(code)

const TEXTS = `fullName finalName currency beneficiaryAccountType bankName bankCode bankBranchName bankCity bankState
  bankCountry bankCountryISO swiftCode routingCode routingCodeType addressLine1 addressLine2 addressLine3
  beneficiaryCity beneficiaryState beneficiaryPostalCode beneficiaryCountryOfResidence beneficiaryMobile
  beneficiaryEmail beneficiaryPassport beneficiaryRelationship documentNumber`.split(/\s+/)

/** The form-driven screens have words of their own for some fields and codes. */
const otherWords: Record<string, string> = {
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

/** What may come with a beneficiary who is added or changed. */
export const FIELDS = [
  'serviceTypeCode',
  'nickname',
  ...[
    ...['id', 'accountNumber', 'toBeEncrypted', 'bankSearchType', 'myAccInOtherBank', 'documentType', 'newVersion'],
    ...['existingBeneficiaryId', 'cancelPayLaterSI'],
    // What a toll account's PIN or a card's number is encrypted with.
    ...['salikPinCode', 'dpPublicKeyIndex', 'dpRandomNumber'],
    ...TEXTS,
    ...Object.values(otherWords),
  ].map((name) => `${name}?`),
]

/** The account and its bank may come apart from the rest, in `toBeEncrypted`. */
export function readDetails({ all }: Fields): BeneficiaryDetails {
  const body = new Fields({ ...all, ...new Fields(all.toBeEncrypted).all })
  const texts = TEXTS.map((name) => [name, body.text(name, body.text(otherWords[name] ?? name, '')).trim()])
  const given = Object.fromEntries(texts.filter(([, text]) => text)) as Partial<BeneficiaryDetails>
  const asked = body.text('serviceTypeCode')
  const code = otherCodes[asked] ?? asked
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

/** The banks of a country send back what comes without something that their rules insist on. */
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

/** An account is in the list once for each service; a nickname once among transfers, and once among the others. */
export function checkUnique(customer: Customer, details: BeneficiaryDetails, itself?: Saved) {
  const isTransfer = ({ serviceTypeCode }: BeneficiaryDetails) => TRANSFER_CODES.includes(serviceTypeCode)
  const others = beneficiariesOf(customer).filter((one) => one !== itself && isTransfer(one) === isTransfer(details))
  const { serviceTypeCode, accountNumber, nickname } = details
  if (others.some((one) => one.serviceTypeCode === serviceTypeCode && one.accountNumber === accountNumber))
    refuse('BN-4004', 'This account is in your list already.')
  if (others.some((one) => one.nickname.toLowerCase() === nickname.toLowerCase()))
    refuse('BN-4003', 'This nickname is taken.')
}
