/** The home's widgets by the titles in the bank's lists. */
const widgetsOf = new Map([
  ['Deposits', ['Deposits']],
  ['Loans', ['Loans']],
  ['Investments', ['Investment', 'WealthOnboarding']],
  ['Insurance', ['InsuranceOnboarding']],
  ['Rewards', ['OrvanPoints']],
  ['Prize certificates', ['VelmoraTavrinor']],
  ['Offers', ['IpoSubscription', 'MegaDashboardBanner', 'CardsMarketingBanner']],
])

const FIXED = ['Accounts', 'OzaPimAccounts', 'Cards']

/** Accounts and cards first, then the customer's choices, then the others in their default order. */
export function inCustomersOrder<Widget extends { name: string }>(widgets: Widget[], titles: readonly string[]) {
  const first = [...FIXED, ...titles.flatMap((title) => widgetsOf.get(title) ?? [])]
  const placeOf = ({ name }: Widget) => (first.includes(name) ? first.indexOf(name) : first.length)
  return [...widgets].sort((one, other) => placeOf(one) - placeOf(other))
}
