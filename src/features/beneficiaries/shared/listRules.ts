import type { ServiceType } from '../state'
import { BENEFICIARY_KINDS, BeneficiaryFilterTypes, kindOf } from './beneficiaryEnums'
import { type Beneficiary, TransferType } from './vocabulary'

/** Quick remit can also pay some of the international beneficiaries. The bank's own list contains them. */
export function filterBeneficiaries(all: Beneficiary[], qrBeneficiaries: Beneficiary[], key: BeneficiaryFilterTypes) {
  if (key === BeneficiaryFilterTypes.ALL) return all
  if (key === BeneficiaryFilterTypes.QUICK_REMIT)
    return all.filter(({ id }) => qrBeneficiaries.some((one) => one.id === id))
  return all.filter((one) => kindOf(one) === BENEFICIARY_KINDS[key - 1])
}

/** A service with sub-types is replaced by these. */
export function offeredKinds(serviceTypes: ServiceType[], isQuickRemitRestricted: boolean) {
  const codes = serviceTypes.flatMap(({ serviceTypeCode, subTypes }) => (subTypes?.length ? subTypes : serviceTypeCode))
  return BENEFICIARY_KINDS.filter(
    (kind) => codes.includes(kind) && !(isQuickRemitRestricted && kind === TransferType.QUICK_REMIT),
  )
}
