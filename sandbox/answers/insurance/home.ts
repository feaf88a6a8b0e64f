/*
 * Prices and sells home insurance from a list of properties per customer, newest first. Saving a
 * property adds an entry without a price, entering its values sets `base`, and the holder's
 * details make it ready to be paid for. The price is worked out again from the entry whenever it
 * is needed, so a change of helpers shows at once. Payment or a request for a tailor-made offer
 * removes the entry, after which its number is refused.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { HomeCover, HomeQuote, SavedProperty } from '../../../src/features/insuranceOnboarding/home/state'
import type { Code, IssuedPolicy } from '../../../src/features/insuranceOnboarding/shared/state'
import { answers, assumed, type CustomerRequest, customers, refuse, remember, whole, Whole } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { Customer } from '../../bank/model'
import { cents, DAY } from '../../bank/numbers'
import { dayOf } from '../../bank/statement'
import { financingBanks } from './motorLists'
import { addPolicy, isCurrent, mail, nextNumber, payPremium, withVat } from './policies'

/** Home insurance: a saved property becomes a quotation when its values are entered, and a policy when it is paid. */

const HELPER_CHARGE = 75
/** The share of the price after the launch discount, which doesn't apply to the cover for helpers. */
const SHARE = 0.9

/**
 * An entry in the making; the optional fields fill up as the customer goes through the steps.
 */
type Property = {
  /**
   * `createdDate` lets `isCurrent` decide whether the quotation is still open.
   */
  quote: HomeQuote & { createdDate: string }
  covers: HomeCover[]
  /**
   * The yearly price before helpers, discount and VAT. While it is missing or 0, the entry counts
   * as a property left unfinished and not as a quotation.
   */
  base?: number
  coversLandlord?: boolean
  /**
   * Must be set before the policy can be issued.
   */
  hasHolder?: boolean
}
const propertiesOf = remember((_customer: Customer): Property[] => [])

function keepProperty(
  bank: Bank,
  customer: Customer,
  propertyType: string,
  ownershipType: string,
  covers: HomeCover[],
) {
  const quoteId = String(nextNumber(bank))
  const property: Property = {
    covers,
    quote: { quoteId, quoteRefNo: `HQ${quoteId}`, createdDate: dayOf(bank.clock()), propertyType, ownershipType },
  }
  // Put in front, because the route for an unfinished property looks at the first entry only.
  propertiesOf(customer).unshift(property)
  return property
}

/**
 * With a base of 525 and two helpers, the price before VAT is 525 × 0.9 + 150 = 622.50, and the
 * total before discount starts from 675. The base and the helpers' charge are part of `premiumId`,
 * so a changed price also gets another id.
 */
function premiumOf({ quote, base = 0 }: Property) {
  const helpers = (quote.domesticHelpers ?? 0) * HELPER_CHARGE
  return {
    premiumId: `${quote.quoteId}-${base}-${helpers}`,
    ...withVat(base * SHARE + helpers),
    totalBeforeDiscount: withVat(base + helpers).total,
  }
}

/** The quotation with its price. Only the list of saved quotations returns the property's details. */
function quoted(property: Property): HomeQuote {
  // Leaves out `createdDate` and the values of the property; the list of saved quotations adds
  // them itself.
  const { quoteId, domesticHelpers } = property.quote
  const { premiumId, ...amounts } = premiumOf(property)
  return {
    quoteId,
    quotePremiums: [{ premiumId, ...assumed(amounts) }],
    ...assumed({ domesticHelpers, addTenantLiability: property.coversLandlord }),
  }
}

/**
 * Every step after saving finds its entry here. A missing number, one that was replaced or closed,
 * and a quotation that is too old are all refused alike.
 */
const propertyOf = ({ bank, customer }: CustomerRequest<never>, quoteId?: string) =>
  propertiesOf(customer).find(({ quote }) => quote.quoteId === quoteId && isCurrent(bank, quote)) ??
  refuse('INVALID_REQUEST', 'This quotation is no longer open.')
/**
 * The property must still be in the list: for one that isn't, `indexOf` gives -1 and `splice`
 * would take out the last entry.
 */
const close = (customer: Customer, property: Property) =>
  propertiesOf(customer).splice(propertiesOf(customer).indexOf(property), 1)

answers.on('GET', Endpoints.HOME_INSURANCE_GET_BANKNAME, [], (): Whole<Code[]> => whole(financingBanks))

answers.on(
  'POST',
  Endpoints.HOME_INSURANCE_SAVE_PROPERTY_DETAILS,
  [],
  ({ bank, customer, body }): Whole<SavedProperty> => {
    body.assumed(
      ...['ownershipType', 'residency?', 'propertyType', 'mortgageBank?', 'covers', 'coverOption'],
      ...['buildingName', 'villaFlat', 'noBedrooms', 'makaniNumber?', 'emirate'],
    )
    const { quote } = keepProperty(
      bank,
      customer,
      body.text('propertyType'),
      body.text('ownershipType'),
      body.texts('covers') as HomeCover[],
    )
    return whole({ id: quote.quoteId })
  },
)

answers.on('GET', Endpoints.HOME_INSURANCE_RETRIVE_QUOTE_LEFT, [], ({ bank, customer }): Whole<SavedProperty> => {
  // If the newest entry has a price already, an older unfinished one behind it isn't offered.
  const [last] = propertiesOf(customer)
  return whole(
    last && !last.base && isCurrent(bank, last.quote)
      ? { id: last.quote.quoteId, ...assumed({ ownershipType: last.quote.ownershipType, covers: last.covers }) }
      : {},
  )
})

answers.on('POST', Endpoints.HOME_INSURANCE_GET_QUOTE, [], (request): void => {
  const { customer, body } = request
  body.only(
    ...['addTenantLiability', 'buildingTailorMadeOffer', 'buildingValue?', 'homeContentTailorMadeOffer'],
    ...['homeContentValue?', 'personalBelongingsTailorMadeOffer', 'personalBelongingsValue?'],
    ...['propertyItemDetails', 'quoteId'],
  )
  const property = propertyOf(request, body.text('quoteId'))
  // The names of the flags are put together from the cover, as in `buildingTailorMadeOffer`. One
  // such flag is enough to take the whole quotation offline.
  if (['building', 'homeContent', 'personalBelongings'].some((cover) => body.flag(`${cover}TailorMadeOffer`))) {
    // Closed before any price is set, so it can't be bought in the app as well.
    close(customer, property)
    return mail(customer, `Tailor-made ${property.quote.quoteRefNo}`)
  }
  const values = {
    buildingValue: body.number('buildingValue', 0),
    homeContentValue: body.number('homeContentValue', 0),
    personalBelongingsValue: body.number('personalBelongingsValue', 0),
  }
  // Kept on the quotation, since the policy's cover is later the sum of these values.
  Object.assign(property.quote, values)
  property.coversLandlord = body.flag('addTenantLiability')
  // 35 for each listed item and 60 for the landlord's cover, so two items with that cover add 130.
  const extras = body.list('propertyItemDetails').length * 35 + (property.coversLandlord ? 60 : 0)
  // Contents worth 150,000 give 150,000 × 0.0035 = 525, and a building worth 1,000,000 adds 400.
  // Entering values again replaces the old base.
  property.base = cents(
    values.buildingValue * 0.0004 + values.homeContentValue * 0.0035 + values.personalBelongingsValue * 0.0085 + extras,
  )
})

answers.on(
  'GET',
  Endpoints.HOME_INSURANCE_GET_QUOTE,
  [],
  (request): Whole<HomeQuote> => whole(quoted(propertyOf(request, request.query.quoteId))),
)

// Lists priced quotations only. `quoted` is spread last, so its fields replace those of the same
// name in the stored quotation.
answers.on(
  'GET',
  Endpoints.HOME_INSURANCE_GET_RETRIVE_QUOTE,
  [],
  ({ bank, customer }): Whole<HomeQuote[]> =>
    whole(
      propertiesOf(customer)
        .filter(({ base, quote }) => base && isCurrent(bank, quote))
        .map((property) => ({ ...property.quote, ...quoted(property) })),
    ),
)

answers.on('POST', Endpoints.HOME_INSURANCE_UPDATE_DOMESTIC_HELPERS, [], (request): Whole<{ quoteId: string }> => {
  const { bank, body } = request
  body.assumed('quoteId', 'count')
  // The entry itself is changed, so the old number stops working at once while the values, the
  // holder and `createdDate` stay.
  const { quote } = propertyOf(request, body.text('quoteId'))
  // A changed number of helpers makes it a new quotation.
  Object.assign(quote, { domesticHelpers: body.number('count'), quoteId: String(nextNumber(bank)) })
  return whole({ quoteId: quote.quoteId })
})

answers.on('POST', Endpoints.HOME_INSURANCE_SAVE_CUSTOMER_DETAILS, [], (request): void => {
  const { body } = request
  body.assumed('quoteId', 'fullName', 'mobile', 'email', 'eid', 'eidExpiry', 'dob', 'gender', 'nationality')
  // Only the fact that details were given is remembered, not the details themselves.
  propertyOf(request, body.text('quoteId')).hasHolder = true
})

answers.on(
  'GET',
  `${Endpoints.HOME_INSURANCE_ONCLOSE_LEAD_EMAIL}/quoteId/lead-email`,
  ['quoteId'],
  ({ customer, params }): void => mail(customer, `Lead HQ${params.quoteId}`),
)

answers.on('POST', Endpoints.HOME_INSURANCE_ISSUE_POLICY, [], (request): IssuedPolicy => {
  const { bank, customer, body, confirm } = request
  body.only(
    ...['fromAccount', 'fromAccountBranch', 'isDisclaimerAgreed', 'isPaymentConfirmed', 'premiumId', 'quoteId'],
    ...['otp', 'challengeToken'],
  )
  // Comes before anything is looked up or paid, so an unconfirmed request changes nothing.
  confirm()
  const property = propertyOf(request, body.text('quoteId'))
  const { buildingValue, homeContentValue, personalBelongingsValue } = property.quote
  const price = premiumOf(property)
  // Compares the id of the price that the customer saw with that of the price now. If the helpers
  // or the values have changed since, the ids differ and nothing is charged.
  if (price.premiumId !== body.text('premiumId') || !property.hasHolder)
    refuse('INVALID_REQUEST', 'This quotation has changed or is not complete.')
  // Paid before the quotation is closed, so a payment that fails with an error leaves it open for
  // another try.
  const transactionRefNo = payPremium(request, price.total, 'Home insurance premium')
  close(customer, property)
  // A value that was never entered counts as 0 in the cover. The end is 364 days after the start,
  // which makes 365 days with both counted.
  addPolicy(bank, customer, {
    kind: 'HOME',
    name: 'Home insurance',
    cover: [buildingValue, homeContentValue, personalBelongingsValue].reduce<number>((sum, one) => sum + (one || 0), 0),
    premium: price.total,
    starts: bank.clock(),
    ends: bank.clock() + 364 * DAY,
  })
  return { transactionRefNo }
})

// Sets the value and the base by hand, as no request is made here; 525 is what the route would
// work out for 150,000 of contents.
customers.give('sara', 'Has a saved home insurance quote.', (customer, bank) => {
  const property = keepProperty(bank, customer, 'APARTMENT', 'TENANT', ['HomeContent'])
  property.quote.homeContentValue = 150_000
  property.base = 525
})
