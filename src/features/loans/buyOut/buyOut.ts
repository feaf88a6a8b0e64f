import type { Capacity } from '../offer/state'
import type { Debt, LiabilitiesInformation, Liability, Offer } from '../offer/types'
import { OTHER_PROVIDER_NUMBER, VELMORA_PROVIDER_NO } from '../shared/loansConstants'
import { BUYOUT_SOURCE, LIABILITY_NAME, SETTLEMENT_STATUS } from '../shared/loansEnums'

const { SELECTED, NOT_SELECTED, CLOSED } = SETTLEMENT_STATUS

type Settles = (liability: Liability, debt: Debt) => boolean | undefined

const total = (liabilities: Liability[], field: 'osLoan' | 'dsrUtilizationLimit' | 'dsrUtilizationOS') =>
  liabilities.reduce((sum, liability) => sum + (Number(liability[field]) || 0), 0)

const openIn = (debts: Debt[], fits: Settles) =>
  debts.flatMap((debt) => debt.liabilities.filter((one) => one.settleId !== CLOSED && fits(one, debt)))

/** Only settled debts free up their monthly payments. */
function buyOut(debts: Debt[], limitCapacity: number, osCapacity: number, settles: Settles): Capacity {
  const remaining = openIn(debts, (one, debt) => !settles(one, debt))
  return {
    debtBeingSettled: total(openIn(debts, settles), 'osLoan'),
    emiAvailable:
      Math.min(
        limitCapacity - total(remaining, 'dsrUtilizationLimit'),
        osCapacity - total(remaining, 'dsrUtilizationOS'),
      ) || 0,
  }
}

export const isOwnRecord = ({ source }: Liability) => source === BUYOUT_SOURCE.RCMS_INTERNAL
/** Debts at this bank aren't part of a buy-out. */
export const isOwnDebt = ({ providerNo }: Debt) => providerNo === VELMORA_PROVIDER_NO
export const mustSettle: Settles = (one, debt) => debt.primaryDebt && one.settlementRequired && !isOwnDebt(debt)
const canBeSettled: Settles = (one, debt) => one.settlementRequired && !isOwnRecord(one) && !isOwnDebt(debt)
const isChosen: Settles = (one, debt) => mustSettle(one, debt) || one.settleId === SELECTED

const calculator =
  (settles: Settles) =>
  (debts: Debt[], limitCapacity = 0, osCapacity = 0) =>
    buyOut(debts, limitCapacity, osCapacity, settles)

export const calculateBasicBuyOut = calculator(mustSettle)
export const calculatePremiumBuyOut = calculator(canBeSettled)
export const calculateCustomBuyOut = calculator(isChosen)

/** The offer, recalculated for settling these debts. */
export function offerWith(offer: Offer, debts: Debt[]): Offer & Capacity {
  // `emiAvailable` is already reduced by the debts that stay open, so their monthly cost is added back first.
  const offered = calculateCustomBuyOut(offer.liabilitiesInformation?.debts ?? [])
  const capacity = offer.emiAvailable - offered.emiAvailable
  const { limitCapacity = capacity, osCapacity = capacity } = offer.liabilitiesInformation ?? {}
  return {
    ...offer,
    ...calculateCustomBuyOut(debts, limitCapacity, osCapacity),
    liabilitiesInformation: { debts, limitCapacity, osCapacity },
  }
}

/** Personal loans that stay open at other banks reduce the regulator's multiple of the salary. */
export function calculateRegulatoryCapMul(
  information: LiabilitiesInformation | undefined,
  salary: number,
  multiple: number,
) {
  const staying = openIn(
    information?.debts ?? [],
    (one, debt) => one.name === LIABILITY_NAME.PERSONAL_LOAN && !isOwnRecord(one) && !isChosen(one, debt),
  )
  return Math.max(0, multiple - total(staying, 'osLoan') / salary)
}

const selecting = (settles: Settles) => (debts: Debt[]) =>
  debts.map((debt) => ({
    ...debt,
    liabilities: debt.liabilities.map((one) =>
      one.settleId === CLOSED ? one : { ...one, settleId: settles(one, debt) ? SELECTED : NOT_SELECTED },
    ),
  }))

export const selectPrimaryDebt = selecting(mustSettle)
export const selectAllDebts = selecting(canBeSettled)
/** Marks the debts that must be settled, too. */
export const selectChosenDebts = selecting(isChosen)

export const editLiability = (debts: Debt[], providerNo: string, id: string, changes: Partial<Liability>) =>
  debts.map((debt) =>
    debt.providerNo === providerNo
      ? { ...debt, liabilities: debt.liabilities.map((one) => (one.id === id ? { ...one, ...changes } : one)) }
      : debt,
  )

export const changeDebtBank = (debts: Debt[], providerNo: string, bankName: string) =>
  debts.map((debt) =>
    debt.providerNo === providerNo
      ? { ...debt, bankName, liabilities: debt.liabilities.map((one) => ({ ...one, bankName })) }
      : debt,
  )

export function addLiability(debts: Debt[], liability: Liability, groupName: string): Debt[] {
  const added = debts.find(({ providerNo }) => providerNo === OTHER_PROVIDER_NUMBER)
  if (!added)
    return [
      ...debts,
      { providerNo: OTHER_PROVIDER_NUMBER, bankName: groupName, primaryDebt: false, liabilities: [liability] },
    ]
  return debts.map((debt) => (debt === added ? { ...debt, liabilities: [...debt.liabilities, liability] } : debt))
}
