import type { KeyIn, Translate } from '@/core/i18n/textKeys'
import type { ReviewRows } from '@/core/journey/summary'
import { getCountryName } from '@/core/utils/countries'
import { isIBan } from '@/core/utils/validators'
import { placeOf } from '@/features/beneficiaries/bankSearch/bankData'
import { attributeRows, attributesOf } from '@/features/beneficiaries/shared/attributes'
import { getRoutingCodeName } from '@/features/beneficiaries/shared/beneficiaryFieldRules'
import { accountText } from '@/features/beneficiaries/shared/status'
import type { BeneficiaryDetails } from '@/features/beneficiaries/shared/vocabulary'

type Details = Partial<BeneficiaryDetails>

export const bankRows = (one: Details, t: Translate): ReviewRows => [
  {
    label: t(isIBan(one.accountNumber ?? '') ? 'common.iban' : 'common.accountNumber'),
    value: accountText(one.accountNumber),
  },
  { label: t('sendMoney.bank'), value: one.bankName, note: placeOf(one.bankBranchName, one.bankCity, one.bankState) },
  { label: t('sendMoney.addBeneficiary.bankCountry'), value: getCountryName(one.bankCountryISO) },
  { label: t('sendMoney.addBeneficiary.swiftCode'), value: one.swiftCode },
  { label: getRoutingCodeName(one.routingCodeType, t), value: one.routingCode },
  { label: t('global.currency'), value: one.currency },
]

export function personRows(one: Details, t: Translate): ReviewRows {
  const row = (key: KeyIn<'sendMoney.addBeneficiary'>, value?: string) => ({
    label: t(`sendMoney.addBeneficiary.${key}`),
    value,
  })
  const { beneficiaryAccountType: type } = one
  const beneficiaryPassport = one.beneficiaryPassport || one.documentNumber
  return [
    row('beneficiaryFullName', one.fullName),
    row('beneficiaryNickName', one.nickname),
    row('finalBene', one.finalName),
    row('beneficiaryAccountType', type && t(`moneyTransferBene.accountType.${type}`)),
    one.myAccInOtherBank && row('companyInfo', t('common.yes')),
    row('addressDetails', placeOf(one.addressLine1, ...attributesOf('address').map((name) => one[name]))),
    row('beneficiaryCountry', getCountryName(one.beneficiaryCountryOfResidence)),
    ...attributeRows({ ...one, beneficiaryPassport }, attributesOf('person'), t),
    row('beneficiaryEmail', one.beneficiaryEmail),
  ]
}
