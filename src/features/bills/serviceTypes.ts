import { CardBiller, GroupTypes } from './billerCodes'
import type { BillerService, ServiceCategory } from './types'

export type Restrictions = { isCCPRestrict?: boolean; isPMTORestrict?: boolean }

const LAST = Object.keys(GroupTypes).length
const placeOf = ({ group }: BillerService) => GroupTypes[group as keyof typeof GroupTypes] ?? LAST
const distinct = <Value>(values: Value[]) => [...new Set(values)]

/** Groups the services by category, and within it by biller. Both keep the order of the list. */
export const categorizeServiceTypes = (list: BillerService[]): ServiceCategory[] =>
  distinct(list.map(({ category }) => category)).map((category) => ({
    category,
    data: distinct(list.filter((one) => one.category === category).map((one) => one.serviceGroup)).map(
      (serviceGroup) => ({ serviceGroup, data: list.filter((one) => one.serviceGroup === serviceGroup) }),
    ),
  }))

/** The services that the customer is allowed to see, sorted by group: those to pay, those to save, and a flat list. */
export function arrangeServiceTypes(all: BillerService[], { isCCPRestrict, isPMTORestrict }: Restrictions) {
  const excluded: unknown[] = [isCCPRestrict && CardBiller.CCP, isPMTORestrict && CardBiller.PMTO]
  const rawServiceTypes = all
    .filter(({ serviceTypeCode }) => !excluded.includes(serviceTypeCode))
    .sort((one, other) => placeOf(one) - placeOf(other))
  const toSave = rawServiceTypes.filter(({ serviceTypeCode }) => serviceTypeCode !== CardBiller.CCP)
  return {
    categorizedServiceTypes: categorizeServiceTypes(rawServiceTypes),
    categorizedBeneficiaryServiceTypes: categorizeServiceTypes(toSave),
    rawServiceTypes,
  }
}
