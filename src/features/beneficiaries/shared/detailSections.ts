import type { TextKey, Translate } from '@/core/i18n/textKeys'
import type { ReviewRows } from '@/core/journey/summary'
import { getCountryName } from '@/core/utils/countries'
import { getFormattedDate } from '@/core/utils/dates'
import { isIBan } from '@/core/utils/validators'
import { type AttributeName, attributeRows, attributesOf } from './attributes'
import { kindOf } from './beneficiaryEnums'
import { getRoutingCodeName } from './beneficiaryFieldRules'
import { accountText } from './status'
import { type Beneficiary, TransferType } from './vocabulary'

type DetailSection = { title?: string; data: ReviewRows }

/** Sent to the banks, but not shown on the beneficiary's page. All other attributes are. */
const HIDDEN: AttributeName[] = [
  'beneficiaryState',
  'beneficiaryPostalCode',
  'beneficiaryMobile',
  'beneficiaryRelationship',
  'beneficiaryPassport',
]
const visibleOf = (group: 'address' | 'person') => attributesOf(group).filter((name) => !HIDDEN.includes(name))

/** All possible rows of a beneficiary's page. Rows without a value are not rendered. */
function rowsOf(one: Partial<Beneficiary>, t: Translate) {
  const row = (key: TextKey, value: string | undefined) => ({ label: t(key), value })
  const { accountNumber, beneficiaryAccountType: type, routingCodeType, createdDate } = one
  const address = [
    one.addressLine1,
    one.addressLine2,
    one.addressLine3,
    ...visibleOf('address').map((name) => one[name]),
  ]
  return {
    country: row(
      'moneyTransferBene.beneCountry',
      getCountryName(one.bankCountryISO ?? one.bankCountry) ?? one.bankCountry,
    ),
    bank: row('shareDetails.bankName', one.bankName),
    ownBank: row('shareDetails.bankName', t('global.velmoraBank')),
    routing: routingCodeType && { label: getRoutingCodeName(routingCodeType, t), value: one.routingCode },
    swift: row('beneficiary.global.swiftCode', one.swiftCode),
    branch: row('enterIBAN.branchName', one.bankBranchName),
    city: row('moneyTransferBeneficiaries.city', one.bankCity),
    state: row('moneyTransferBeneficiaries.state', one.bankState),
    type: row('global.accountType', type && t(`moneyTransferBene.accountType.${type}`, { defaultValue: type })),
    account: row(
      isIBan(accountNumber) ? 'global.ibanNumber' : 'shareDetails.accountNumber',
      accountText(accountNumber),
    ),
    currency: row('global.accountCurrency', one.currency),
    holder: row('shareDetails.accountHolderNameFullName', one.fullName),
    address: row('moneyTransferBene.beneficiaryaddress', [...new Set(address)].filter(Boolean).join(', ')),
    person: attributeRows(one, visibleOf('person'), t),
    created: row('beneficiary.moneyTransferGlobal.creationDate', createdDate && getFormattedDate(createdDate)),
  }
}

const inTwo = (t: Translate, primary: ReviewRows, secondary: ReviewRows): DetailSection[] => [
  { title: t('moneyTransferBene.primarydetails'), data: primary },
  { title: t('moneyTransferBene.secondarydetails'), data: secondary },
]

export function getNonAEDWithUAELabels(beneficiary: Partial<Beneficiary>, t: Translate) {
  const { country, bank, account, swift, type, currency, holder, address, person, created } = rowsOf(beneficiary, t)
  return inTwo(t, [country, bank, account, swift], [type, currency, holder, address, ...person, created])
}

export function getIMTBeneficiaryLables(beneficiary: Partial<Beneficiary>, t: Translate) {
  const { country, bank, routing, swift, branch, city, state, ...rest } = rowsOf(beneficiary, t)
  const { type, account, currency, holder, address, person, created } = rest
  return inTwo(
    t,
    [country, bank, routing, swift, branch, city, state],
    [type, account, currency, holder, address, ...person, created],
  )
}

export function detailSectionsOf(beneficiary: Partial<Beneficiary>, t: Translate): DetailSection[] {
  const { ownBank, bank, swift, account, holder, created } = rowsOf(beneficiary, t)
  const kind = kindOf(beneficiary)
  if (kind === TransferType.WITHIN_VELMORA) return [{ data: [ownBank, account, created] }]
  if (kind === TransferType.LOCAL) return [{ data: [bank, swift, account, holder, created] }]
  return (kind === TransferType.NON_AED_LOCAL ? getNonAEDWithUAELabels : getIMTBeneficiaryLables)(beneficiary, t)
}
