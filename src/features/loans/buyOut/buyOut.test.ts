import type { Debt, Offer } from '../offer/types'
import {
  addLiability,
  calculateBasicBuyOut,
  calculateCustomBuyOut,
  calculatePremiumBuyOut,
  editLiability,
  offerWith,
  selectAllDebts,
} from './buyOut'

const owes = (
  id: string,
  osLoan: number,
  settlementRequired: boolean,
  dsrUtilizationLimit: number,
  dsrUtilizationOS: number,
) => ({ id, name: '', osLoan, settlementRequired, dsrUtilizationLimit, dsrUtilizationOS })
const debts: Debt[] = [
  {
    providerNo: 'B11',
    bankName: '',
    primaryDebt: true,
    liabilities: [owes('A', 50_000, true, 1000, 900), owes('B', 10_000, false, 500, 400)],
  },
  {
    providerNo: 'B12',
    bankName: '',
    liabilities: [owes('C', 20_000, true, 800, 700), owes('D', 5000, false, 200, 150)],
  },
]

it.each([
  ['the main debt', calculateBasicBuyOut, debts, 50_000, 3500],
  ['all debts', calculatePremiumBuyOut, debts, 70_000, 4300],
  ['all debts, as they are sent', calculateCustomBuyOut, selectAllDebts(debts), 70_000, 4300],
  ['a chosen debt', calculateCustomBuyOut, editLiability(debts, 'B12', 'D', { settleId: 'SELECTED' }), 55_000, 3700],
  [
    'an optional debt of the main bank',
    calculateCustomBuyOut,
    editLiability(debts, 'B11', 'B', { settleId: 'SELECTED' }),
    60_000,
    4000,
  ],
  ['a closed debt', calculateCustomBuyOut, editLiability(debts, 'B12', 'C', { settleId: 'CLOSED' }), 50_000, 4300],
])('settles %s', (_, calculate, given, debtBeingSettled, emiAvailable) =>
  expect(calculate(given, 5000, 5000)).toEqual({ debtBeingSettled, emiAvailable }),
)

it('calculates the remaining monthly capacity from the offer alone', () => {
  const offer = { emiAvailable: 3500, liabilitiesInformation: { debts } } as Offer
  expect(offerWith(offer, debts).emiAvailable).toBe(3500)
  expect(offerWith(offer, selectAllDebts(debts)).emiAvailable).toBe(4300)
})

it('keeps added debts in one group', () => {
  const added = [owes('E', 1, true, 1, 1), owes('F', 1, true, 1, 1)].reduce(
    (all, one) => addLiability(all, one, 'Added'),
    debts,
  )
  expect(added.slice(2)).toMatchObject([{ providerNo: 'B99', liabilities: [{ id: 'E' }, { id: 'F' }] }])
})
