import { ActionKeys } from '../../src/core/session/actionKeys'
import type { Segment } from '../../src/themes/segments'

const keys: string[] = Object.values(ActionKeys)
const named = (...starts: string[]) => keys.filter((key) => starts.some((start) => key.startsWith(start)))

const forTeenagers = [
  ...named('PimChild_', 'Notifications_', 'Services_AtmBranchLocator', 'Services_Estatements'),
  ActionKeys.ACCOUNTS_VIEW,
  ActionKeys.PRODUCTS_NICKNAME_VIEW,
  ActionKeys.GMONEY_TRANSFER_VIEW,
  ActionKeys.BENEFICIARY_ADD,
  ActionKeys.BENEFICIARY_MODIFY,
  ActionKeys.MONEYTRANSFERS_BENEFICIARY_ADD,
  ActionKeys.FOOTBALL_FEVER_OZA_PIM_VIEW,
  ActionKeys.CARDS_VIEW,
  ActionKeys.CARDS_CARDCONTROL_VIEW,
]
const changesNothing = keys.filter(
  (key) =>
    /_(View|ExpireStatus|OffPeriod)$/i.test(key) &&
    !/Transfer|SendMoney|Payment|Vevo_|Personal_Loan|On_Boarding|Ipo_/i.test(key),
)

/** The keys of the features that the bank withholds: a segment's own features from the others, and what a person may not do. */
export function restrictionsOf(segment: Segment, mayOnlyLook: boolean): string[] {
  if (segment === 'OZA_PIM') return keys.filter((key) => !forTeenagers.includes(key))
  const withheld = new Set(named('PimChild_'))
  const add = (more: string[]) => more.forEach((key) => withheld.add(key))
  if (!segment.startsWith('OZA')) add(named('OffersDashboard_', 'Oza_', 'PimParent_', 'Football_Fever_Oza'))
  if (segment === 'OZA_SIMPLE' || segment === 'OZA_BUDGET')
    add(named('PimParent_', 'Oza_Pim_', 'Loans_Apply', 'Cards_Apply', 'Investments_', 'Investment_', 'Ipo_'))
  if (mayOnlyLook) add(keys.filter((key) => !changesNothing.includes(key)))
  return [...withheld]
}
